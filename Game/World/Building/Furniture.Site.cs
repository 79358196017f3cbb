namespace Game;

/// <summary>The things rooms are furnished with, standing on the floor and looking forward.</summary>
public static partial class Furniture
{
    /// <summary>A post on a stone, where the site of a building tells what is missing.</summary>
    public static readonly Shape SitePost = new(mesh =>
    {
        mesh.Lathe(Vector3.Zero, [(0.26f, 0), (0.2f, 0.1f), (0, 0.1f)], Palette.Stone, 10);
        mesh.Box(new(0, 0.05f, 0), new(0.16f, 1.75f, 0.16f), Palette.Wood, 0.03f);
    });
}
