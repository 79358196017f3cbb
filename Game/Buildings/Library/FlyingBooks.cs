namespace Game;

/// <summary>Books that flap their covers and circle round a tower.</summary>
public sealed class FlyingBooks : Component
{
    private const float RoundSeconds = 14, FlapSeconds = 0.7f;

    private readonly Node[][] covers;
    private readonly Node[] books;

    public FlyingBooks(int count)
    {
        covers = [.. Enumerable.Range(0, count).Select(_ => Furniture.FlyingCovers.Select(cover => new Model(cover).Node).ToArray())];
        Children = books = [.. covers.Select(pair => new Node { Children = pair })];
    }

    protected override void OnUpdate()
    {
        double now = Stage.Clock.World.Now;
        for (int i = 0; i < books.Length; i++)
        {
            float round = (float)((now / RoundSeconds + (double)i / books.Length) % 1) * MathF.Tau,
                flap = MathF.Sin((float)(now / FlapSeconds + 0.3 * i) % 1 * MathF.Tau);
            books[i].At = new(1.9f * MathF.Cos(round), 0.5f * MathF.Sin(2 * round + i) + 0.12f * flap, 1.9f * MathF.Sin(round));
            books[i].Yaw = -float.RadiansToDegrees(round);
            foreach (int side in (int[])[0, 1])
                covers[i][side].Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, (side == 0 ? -1 : 1) * (0.35f + 0.5f * flap));
        }
    }
}
