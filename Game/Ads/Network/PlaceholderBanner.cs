namespace Game;

/// <summary>Plays the part of an advertisement along the lower edge.</summary>
internal sealed class PlaceholderBanner : Image
{
    public PlaceholderBanner() : base(Skins.Row)
    {
        Place = Bottom(0, 640, 100);
        Children = [new Image(Icons.Sheep) { Place = Left(20, 80, 80) },
            new Text(Texts.BannerIsPlaceholder, Styles.Small) { Place = Fill(116, 8, 16, 8), Wraps = true }];
    }
}
