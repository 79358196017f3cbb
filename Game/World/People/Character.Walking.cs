namespace Game;

// How people get about. What they are told last counts: a routine that still awaits an earlier walk ends.
public partial class Character
{
    private const float UsualSpeed = 2, FamilyDistance = 0.8f, GownDistance = 1.05f, LeastAside = 0.25f, LaneWidth = 0.35f;
    private const int Lanes = 4;

    private readonly Actor actor;

    public float speed { get; set => field = float.IsNaN(value) ? UsualSpeed : value; } = UsualSpeed;

    /// <summary>What is added to <see cref="speed"/>.</summary>
    public float AddSpeed { get; set; }

    /// <summary>Units a second.</summary>
    public float Speed => (speed + AddSpeed + (isAddSpeed ? G.dc.gd.baseData.clickCharacterAddSpeed : 0))
        * NoviceGuidance.Instance.guideSpeedMul * (IsHurriedByAds ? CharacterManager.Instance.WalkSpeedRatio : 1);

    // Groups keep together. Of those who go the same way not all walk in one line.
    private float Aside => FollowCharacter.Exists() ? FollowCharacter.Aside : LeastAside + family % Lanes * LaneWidth;

    private bool IsHurriedByAds => Type switch
    {
        CharacterType.Nun or CharacterType.VIPNun => true,
        CharacterType.Civilian or CharacterType.VIP or CharacterType.Soldier => isLead || FollowCharacter is { isLead: true }, // families keep together
        _ => false,
    };

    public bool IsWalking => !actor.isArrive;

    /// <summary>Where one sees this person, who lets others pass without leaving his way.</summary>
    public Vector3 BodyPosition => Position + figure.Aside;

    internal Vector3 StepAside { get => figure.StepAside; set => figure.StepAside = value; }

    /// <summary>Walks straight through points, after those still to come; <see cref="Clean"/> first to go elsewhere.</summary>
    public Wait LineMove(params ReadOnlySpan<Vector3> pos) => actor.SetPath(pos);

    /// <summary>Finds the way to a point, or to the ground closest to it.</summary>
    public Wait NavMove(Vector3 pos) => actor.SetTarget(pos);

    /// <summary>
    /// Leads the followers through the same points, each <paramref name="delay"/> seconds behind the one before, or just as far as keeps them apart.
    /// Done when the leader has arrived.
    /// </summary>
    public Wait LineMoveWithCList(Vector3[] pos, float delay = 0)
    {
        Lead(delay, follower => follower.LineMove(pos), member => Vector3.Distance(member.Position, pos[0]));
        return LineMove(pos);
    }

    /// <summary>Leads the followers to the same point, and is otherwise like <see cref="LineMoveWithCList"/>.</summary>
    public Wait NavMoveWithCList(Vector3 pos, float delay = 0)
    {
        Lead(delay, follower => follower.NavMove(pos), member => member.WayTo(pos));
        return NavMove(pos);
    }

    /// <summary>The next point of a straight walk, or where this person is.</summary>
    public Vector3 GetLastPos() => actor.GetLastPos();

    /// <summary>Stops where it is. A routine that awaits the arrival ends.</summary>
    public void Clean()
    {
        bool isInStep = IsWalking && figure.Asked.Stride > 0;
        actor.Clean();
        if (isInStep) PlayIdle(); // who is sent on at once loses no step by it
    }

    /// <summary>Stops and stands somewhere at once, looking along <paramref name="forward"/>: at a seat, a bed, a place of work.</summary>
    public void Stand(Vector3 position, Vector3 forward)
    {
        Clean();
        Position = position;
        Node.Face(forward with { Y = 0 });
    }

    /// <summary>Turns on the spot to look along <paramref name="forward"/>. A new order ends the turn.</summary>
    public Wait TurnTo(Vector3 forward, float seconds)
    {
        var (from, to, orders) = (Node.Turn, Turns.Towards(forward with { Y = 0 }), actor.Orders);
        Tween? turn = null;
        return turn = this.Tween(seconds, share =>
        {
            if (actor.Orders == orders) Node.Turn = Quaternion.Slerp(from, to, share);
            else turn!.Stop();
        });
    }

    private void Lead(float delay, Action<Character> follow, Func<Character, float> measure)
    {
        foreach (var member in GetClistIncludeMyself()) member.Clean();
        float last = measure(this);
        for (int i = 0; i < CList.Count; i++)
        {
            var follower = CList[i];
            float apart = follower.Type == CharacterType.VIP ? GownDistance : FamilyDistance, way = measure(follower);
            float wait = delay > 0 ? (i + 1) * delay : (last + apart - way) / follower.Speed;
            last = MathF.Max(way, last + apart);
            if (wait <= 0)
            {
                follow(follower);
                continue;
            }
            int orders = follower.actor.Orders;
            Delay(wait, () =>
            {
                if (follower.Exists() && follower.actor.Orders == orders) follow(follower); // who was sent elsewhere meanwhile goes there
            });
        }
    }

    private float WayTo(Vector3 target)
    {
        var (at, way) = (Position, 0f);
        foreach (var corner in Stage.NavMesh.Path(at, target))
        {
            way += Vector3.Distance(at, corner);
            at = corner;
        }
        return way;
    }
}
