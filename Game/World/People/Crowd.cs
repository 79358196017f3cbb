namespace Game;

/// <summary>
/// Keeps people who walk out of one another, and of people who stand in their way: they step aside and back again.
/// Only their bodies do. Where somebody is going and when he gets there is nobody else's business.
/// </summary>
internal sealed class Crowd(IReadOnlyList<Character> people)
{
    private const float Interval = 0.1f, Foresight = 0.8f, Body = 0.5f, Gown = 0.75f, Reach = 3, ReturnSeconds = 0.5f, Storey = 1, Effort = 0.15f;

    // To the right first.
    private static readonly float[] Lanes = [0, 0.25f, -0.25f, 0.5f, -0.5f, 0.75f, -0.75f];

    private readonly List<Passer> passers = [];
    private readonly float[] crowding = new float[Lanes.Length];
    private double next;

    public void Update(double now)
    {
        if (now < next) return;
        next = now + Interval;
        passers.Clear();
        foreach (var person in people)
            if (person.Node.IsLive) passers.Add(new Passer(person));
        passers.Sort(static (a, b) => a.At.X.CompareTo(b.At.X));
        for (int i = 0; i < passers.Count; i++) passers[i].Person.StepAside = passers[i].Way == default ? default : FindRoom(i);
    }

    /// <summary>How far aside there is most room for the next moment.</summary>
    private Vector3 FindRoom(int walker)
    {
        var self = passers[walker];
        Array.Clear(crowding);
        bool isAlone = true;
        for (int i = walker - 1; i >= 0 && self.At.X - passers[i].At.X < Reach; i--) isAlone &= !Meet(self, passers[i]);
        for (int i = walker + 1; i < passers.Count && passers[i].At.X - self.At.X < Reach; i++) isAlone &= !Meet(self, passers[i]);
        if (isAlone) return default;
        var right = new Vector3(self.Way.Z, 0, -self.Way.X);
        float now = Vector3.Dot(self.Person.StepAside, right);
        var (best, least) = (0f, float.MaxValue);
        for (int lane = 0; lane < Lanes.Length; lane++)
        {
            float aside = Lanes[lane], cost = crowding[lane] + Effort * (MathF.Abs(aside) + MathF.Abs(aside - now));
            if (cost < least && (aside == 0 || HasGround(self, aside * right))) (best, least) = (aside, cost);
        }
        return best * right;
    }

    /// <summary>Whether nothing stands between him and there, nor where he would be before he is back on his way.</summary>
    private static bool HasGround(in Passer self, Vector3 aside)
    {
        var (ground, place) = (Stage.Current.NavMesh, self.At + aside);
        return ground.IsClear(self.At, place) && ground.IsClear(place, place + ReturnSeconds * self.Speed * self.Way);
    }

    /// <summary>Whether they are about to touch. Then every lane is the worse the more of the other is in it.</summary>
    private bool Meet(in Passer self, in Passer other)
    {
        var apart = other.At + other.Person.StepAside - self.At;
        if (MathF.Abs(apart.Z) > Reach || MathF.Abs(apart.Y) > Storey) return false;
        float room = (self.Width + other.Width) / 2, ahead = Vector3.Dot(apart, self.Way),
            approach = self.Speed - other.Speed * Vector3.Dot(other.Way, self.Way);
        if (ahead < -room || ahead - room > Foresight * approach) return false;
        float seconds = ahead > room ? (ahead - room) / approach : 0;
        var then = apart + seconds * other.Speed * other.Way;
        float beside = then.X * self.Way.Z - then.Z * self.Way.X;
        if (MathF.Abs(beside) > room + Lanes[^2]) return false;
        for (int lane = 0; lane < Lanes.Length; lane++) crowding[lane] += MathF.Max(0, room - MathF.Abs(beside - Lanes[lane]));
        return true;
    }

    /// <summary>Somebody, and where he is heading if he walks.</summary>
    private readonly struct Passer
    {
        public Passer(Character person)
        {
            (Person, At, Width) = (person, person.Position, person.Type == CharacterType.VIP ? Gown : Body);
            var way = (person.GetLastPos() - At) with { Y = 0 };
            if (person.IsWalking && way != default) (Way, Speed) = (Vector3.Normalize(way), person.Speed);
        }

        public Character Person { get; }
        public Vector3 At { get; }
        public Vector3 Way { get; }
        public float Speed { get; }
        public float Width { get; }
    }
}
