namespace Game;

/// <summary>Says over a cart what it waits for.</summary>
public sealed class CartSign : Sign
{
    private const float Height = 3.4f;

    public CartSign()
    {
        At = Height * Vector3.UnitY;
        Children =
        [
            new Image(Skins.Bubble)
            {
                OwnSize = new(96, 96),
                ShownIf = () => Waits is not null,
                Children = [new Image(null) { Place = Fill(14), Look = () => Waits }],
            },
        ];
    }

    public Picture? Waits { get; set; }
}
