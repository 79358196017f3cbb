namespace Game;

// Children do not sit still for long: one after the other runs to the lights before the stage.
public sealed partial class LiveHouse
{
    private const int AtOnce = 2;

    private static readonly Vector3[] DancePlaces = [.. ((float[])[0, -1.4f, 1.4f, -0.7f, 0.7f]).Select(x => new Vector3(StagePlace + x, 0, 1.15f))];

    private readonly Dictionary<Character, Wait> dancers = [];

    private void LetChildrenDance()
    {
        var free = DancePlaces.Skip(dancers.Count).Take(AtOnce);
        var restless = civilianSeats.SelectMany(seat => seat.Sitting.Where(visitor => visitor.IsChild).Select(child => (seat, child))).ToArray();
        foreach (var ((seat, child), place) in restless.Zip(free))
            dancers[child] = Run(seat.GoDancing(child, Vector3.Transform(place, Node.World), -Node.Forward));
    }

    private void EndDance()
    {
        foreach (var dance in dancers.Values) dance.Stop();
        dancers.Clear();
    }
}
