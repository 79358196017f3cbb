namespace Game;

/// <summary>The name of a track of the pass, and what it costs as long as it has not been bought.</summary>
public sealed class TrackHead : Button
{
    public TrackHead(PassTrack track) : base(Skins.Frame((Rarity)track))
    {
        Place = Wide(128);
        Children = [new Text(() => Texts.NameOf(track), Styles.Button) { Place = Top(10, 170), Align = Align.Centre }];
        if (BPMgr.ProductOf(track) is not { } product)
        {
            Node.Add(new Text(Texts.Free, Styles.Price) { Place = Bottom(12, 160), Align = Align.Centre });
            return;
        }
        Clicked = Offer;
        Node.Add(new Image(Icons.Check) { Place = Bottom(12, 52, 52), IsGhost = true, ShownIf = () => product.isBuyComlete });
        Node.Add(new PriceButton(product.Payment.Price, Offer) { Place = Bottom(12, 160, 62), ShownIf = () => !product.isBuyComlete });

        void Offer()
        {
            if (!product.isBuyComlete) UIManager.Open<PassOfferPanel>(panel => panel.Track = track);
        }
    }
}
