namespace Game;

/// <summary>For a patient who waited too long. In the bright world he sits on it as a small angel and is not cross at all.</summary>
public sealed class Tombstone : Component
{
    private const float SwaySeconds = 3.2f;

    private static readonly Shape
        Stone = new(static mesh =>
        {
            mesh.Lathe(new(0, -0.1f, 0.3f), [(0.62f, 0), (0.5f, 0.12f), (0, 0.16f)], Palette.DarkGrass, 14);
            mesh.Box(new(0, -0.08f, 0), new(0.84f, 0.16f, 0.36f), Palette.Stone, 0.04f);
            mesh.Box(new(0, 0.04f, 0), new(0.66f, 0.7f, 0.2f), Palette.Marble, 0.06f);
            mesh.Put(new(0, 0.72f, -0.1f), () =>
                mesh.Lathe(Vector3.Zero, [(0, 0), (0.3f, 0), (0.33f, 0.03f), (0.33f, 0.17f), (0.3f, 0.2f), (0, 0.2f)], Palette.Marble, 20), pitch: 90);
            mesh.Box(new(0, 0.32f, 0.1f), new(0.07f, 0.42f, 0.04f), Palette.Gold, 0.01f);
            mesh.Box(new(0, 0.56f, 0.1f), new(0.24f, 0.07f, 0.04f), Palette.Gold, 0.01f);
            for (int i = 0; i < 4; i++) mesh.Flower(new(i * 0.2f - 0.3f, -0.02f, 0.42f + i % 2 * 0.12f), i % 2 == 0 ? Palette.Rose : Colour.White);
        }),
        Angel = new(static mesh =>
        {
            mesh.Lathe(Vector3.Zero, [(0, 0.02f), (0.17f, 0), (0.14f, 0.18f), (0.07f, 0.3f), (0, 0.3f)], Colour.White, 12);
            mesh.Ball(new(0, 0.43f, 0), 0.18f, Palette.Skin, 0.95f, 12);
            mesh.Ball(new(0, 0.48f, -0.03f), 0.19f, 0xE9C25A, 0.86f, 12);
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.065f, 0.43f, 0.165f), 0.024f, Palette.Ink, 1.3f, 6);
                mesh.Ball(new(side * 0.11f, 0.37f, 0.13f), 0.03f, 0xF0A08C, 0.8f, 6);
                for (int i = 0; i < 3; i++) mesh.Ball(new(side * (0.14f + 0.08f * i), 0.2f + 0.07f * i, -0.1f), 0.09f - 0.012f * i, Colour.White, 1.3f, 8);
            }
            mesh.Lathe(new(0, 0.7f, 0), [(0.12f, 0), (0.15f, 0.02f), (0.12f, 0.04f)], Palette.Gold, 14);
        });

    private readonly Model angel = new(Angel);

    public Tombstone() => Children = [new Scenery(Stone), angel];

    protected override void OnUpdate()
    {
        float share = (float)(Stage.Clock.World.Now / SwaySeconds % 1) * MathF.Tau;
        angel.At = new(0.05f * MathF.Sin(share), 1.12f + 0.05f * MathF.Sin(2 * share), 0);
        angel.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 0.12f * MathF.Sin(share));
    }
}
