namespace Game;

/// <summary>The plate that offers for money share. It is as wide as there are offers on it.</summary>
public sealed class OfferShelf : Image
{
    private const float OfferWidth = 83, Rim = 15, Height = 95, GrowSeconds = 0.5f, Smaller = 0.76f;

    private readonly HudButton[] offers;
    private int count;

    public OfferShelf(params HudButton[] offers) : base(Skins.Shelf)
    {
        this.offers = offers;
        Clips = true;
        Layout = Row(padding: new(Rim / 2, 0, 0, 0));
        Children = [.. offers];
        ShownIf = () => count > 0;
        foreach (var offer in offers) (offer.OwnSize, offer.Node.Scale) = (new(OfferWidth, Height + Rim), Smaller);
    }

    protected override void OnUpdate()
    {
        int now = offers.Count(static offer => offer.Active);
        if (now == count) return;
        count = now;
        Place = TopLeft(0, 0, Rim, Height);
        this.ResizeTo(new(OfferWidth * count + Rim, Height), GrowSeconds);
    }
}
