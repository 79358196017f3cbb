namespace Game;

// What farmers hold in a hand that is stretched out.
public static partial class Furniture
{
    // As if it hung from the hand: up is up, and forward is away from the body.
    private static readonly Matrix4x4 InHand = Matrix4x4.CreateRotationX(MathF.PI / 2);

    public static readonly Shape
        SeedBag = new(mesh =>
        {
            mesh.Placement = InHand;
            mesh.Lathe(new(0, -0.32f, 0.04f), [(0, 0), (0.14f, 0.02f), (0.17f, 0.14f), (0.1f, 0.28f), (0.13f, 0.34f)], Palette.Paving, 10);
            for (int i = 0; i < 5; i++)
                mesh.Ball(new(0.1f * MathF.Sin(i * 2), -0.3f - 0.08f * i, 0.26f + 0.05f * MathF.Cos(i * 3)), 0.022f, Palette.Gold, 1, 5);
        }),
        WateringCan = new(mesh =>
        {
            mesh.Placement = InHand;
            mesh.Lathe(new(0, -0.36f, 0.02f), [(0, 0), (0.15f, 0), (0.13f, 0.22f), (0, 0.22f)], 0x5F9FC9, 12);
            mesh.Box(new(0, -0.16f, 0.02f), new(0.035f, 0.18f, 0.2f), 0x4A86AE, 0.01f);
            mesh.Box(new(0, -0.25f, 0.24f), new(0.05f, 0.05f, 0.24f), 0x4A86AE, 0.01f);
            mesh.Ball(new(0, -0.22f, 0.38f), 0.065f, 0x5F9FC9, 1, 8);
            for (int i = 0; i < 9; i++)
                mesh.Ball(new(0.06f * (i % 3 - 1), -0.36f - 0.1f * (i / 3) - 0.03f * (i % 2), 0.42f + 0.03f * (i / 3)), 0.024f, 0xA8DDF5, 1.6f, 5);
        });
}
