using System.Numerics;

namespace Engine;

// What only the screen asks for. The game never depends on where a hand is.
public sealed partial class Figure
{
    private const float DegreesPerSecond = 720;

    private readonly Dictionary<int, Node> bones = [];
    private float sinceDrawn = float.MaxValue, heading;

    /// <summary>The body; another one can be put on at any time.</summary>
    public Limb[] Limbs { get; set; } = [];

    /// <summary>Laid over every motion, such as the arm that holds a lantern.</summary>
    public Pose? Over { get; set; }

    /// <summary>A node that moves with a limb, to hang things on.</summary>
    public Node Bone(int limb)
    {
        if (bones.TryGetValue(limb, out var bone)) return bone;
        Node.Add(bones[limb] = bone = new Node($"Bone {limb}"));
        return bone;
    }

    /// <summary>Where every limb is now, in the world.</summary>
    public void Place(Span<Matrix4x4> places)
    {
        Span<Joint> now = stackalloc Joint[Limbs.Length], old = stackalloc Joint[Limbs.Length];
        float blend = MathF.Min(sinceChange / FadeSeconds, 1);
        Strike(Motion, time, now);
        if (blend < 1) Strike(last, lastTime, old);
        var whole = Matrix4x4.CreateRotationY(float.DegreesToRadians(Lag()));
        if (Aside != Vector3.Zero) whole.Translation = new Vector3(Vector3.Dot(Aside, Node.Right), 0, Vector3.Dot(Aside, Node.Forward)) / Node.Scale;
        for (int i = 0; i < Limbs.Length; i++)
        {
            var shift = Vector3.Lerp(old[i].Shift, now[i].Shift, blend);
            var turn = Vector3.Lerp(old[i].Turn, now[i].Turn, blend) * (MathF.PI / 180);
            float tall = 1 + float.Lerp(old[i].Stretch, now[i].Stretch, blend), wide = 1 / MathF.Sqrt(tall);
            places[i] = Limbs[i].Rest * Matrix4x4.CreateScale(wide, tall, wide)
                * Matrix4x4.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z) * Matrix4x4.CreateTranslation(Limbs[i].Hinge + shift)
                * (Limbs[i].On < 0 ? whole : places[Limbs[i].On]);
        }
        foreach (var (limb, bone) in bones)
            (bone.At, bone.Turn) = (places[limb].Translation, Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(places[limb])));
        for (int i = 0; i < Limbs.Length; i++) places[i] *= Node.World;
    }

    private void Strike(Motion motion, float seconds, Span<Joint> joints)
    {
        float share = seconds / motion.Seconds;
        motion.Pose(motion.Loops ? share % 1 : MathF.Min(share, 1), joints);
        Over?.Invoke(share, joints);
    }

    /// <summary>A node turns at once, its body takes a moment: how far it still has to go.</summary>
    private float Lag()
    {
        float target = Turns.Yaw(Node.Forward), behind = MathF.IEEERemainder(heading - target, 360);
        float step = DegreesPerSecond * sinceDrawn;
        sinceDrawn = 0;
        behind = MathF.Abs(behind) <= step ? 0 : behind - MathF.CopySign(step, behind);
        heading = target + behind;
        return behind;
    }
}
