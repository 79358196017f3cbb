namespace Game;

// He is in every chest, in a cook's hat and wherever else there is something to be had.
public static partial class Furniture
{
    private static readonly Colour Fur = 0x9A8F98, Paws = 0xF0B6BE;

    /// <summary>As much of him as one sees when he looks out.</summary>
    public static readonly Shape Stowaway = new(MouseHead);

    /// <summary>From head to tail.</summary>
    public static void Mouse(MeshBuilder mesh)
    {
        mesh.Ball(new(0, 0.14f, -0.02f), 0.15f, Fur, 1.05f, 10);
        mesh.Ball(new(0, 0.13f, 0.07f), 0.1f, 0xC9C0C7, 1.1f, 9);
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.08f, 0.03f, 0.1f), 0.05f, Paws, 0.6f, 7);
        for (int i = 0; i < 7; i++) mesh.Ball(new(0.04f * i, 0.04f + 0.006f * i * i, -0.16f - 0.02f * i), 0.022f, Paws, 1, 5);
        mesh.Put(new(0, 0.22f, 0), () => MouseHead(mesh));
    }

    private static void MouseHead(MeshBuilder mesh)
    {
        mesh.Ball(new(0, 0.12f, 0.03f), 0.17f, Fur, 0.95f, 12);
        mesh.Ball(new(0, 0.08f, 0.18f), 0.08f, 0xB4AAB2, 0.9f, 9);
        mesh.Ball(new(0, 0.1f, 0.265f), 0.03f, 0xF08A9B, 1, 6);
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Put(new(side * 0.14f, 0.28f, 0.02f), () => mesh.Ball(Vector3.Zero, 0.09f, Paws, 1, 9), size: new(1, 1, 0.4f));
            mesh.Ball(new(side * 0.07f, 0.17f, 0.165f), 0.028f, Palette.Ink, 1, 6);
            mesh.Ball(new(side * 0.13f, -0.02f, 0.2f), 0.045f, Paws, 0.8f, 6);
        }
    }
}
