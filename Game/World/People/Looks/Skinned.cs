namespace Game;

/// <summary>A part of the body that shows skin: warm, pale with cold, and icy.</summary>
public sealed class Skinned(Action<MeshBuilder, Colour> build)
{
    private readonly Shape[] shapes = [.. new Colour[] { Palette.Skin, 0xE9E3EA, 0xB9DDF2 }.Select(skin => new Shape(mesh => build(mesh, skin)))];

    public Shape this[Cold cold] => shapes[(int)cold];
}

public enum Cold
{
    Warm = 0,
    Pale = 1,
    Icy = 2,
}
