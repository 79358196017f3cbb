namespace Game;

/// <summary>The red and white cloth along the counter of a stall.</summary>
public sealed class Awning : Widget
{
    private const float Side = 64;
    private const int Pieces = 74; // enough for the widest window

    public Awning()
    {
        IsGhost = Clips = true;
        Children =
        [
            new Image(Skins.StallFront) { Place = Fill() },
            new Widget
            {
                Place = Top(-8),
                Layout = Row(),
                Children = [.. Enumerable.Range(0, Pieces).Select(_ => new Image(Icons.Scallops) { OwnSize = new(Side, Side) })],
            },
        ];
    }
}
