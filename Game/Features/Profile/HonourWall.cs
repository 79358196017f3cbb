namespace Game;

/// <summary>A wall with niches for up to five trophies, laid out like an altar: the best in the middle, below it the name of the event.</summary>
public sealed class HonourWall : Image
{
    private const float Height = 470, Empty = 150;

    // From the best to the lowest: the middle of its foot, and how large it is.
    private static readonly (float X, float Y, float Side)[] Spots = [(0, 172, 286), (-222, 192, 198), (222, 192, 198), (-222, 20, 166), (222, 20, 166)];

    public HonourWall(HonorWallData wall) : base(Skins.Wall)
    {
        bool isEmpty = wall.comingSoon != 0;
        HonorData[] honours = isEmpty ? [] : [.. wall.GetHonors()];
        Place = Wide(isEmpty ? Empty : Height);
        Children =
        [
            new Image(Skins.Plaque)
            {
                Place = isEmpty ? TopLeft(24, 22, 270, 56) : Bottom(66, 242, 72),
                Children = [new Text(() => Texts.Of(wall.showName), Styles.OnGold) { Place = Fill(14, 2, 14, 6), Align = Align.Centre, Wraps = true }],
            },
            .. honours.Select((honour, i) => new HonourNiche(honour, tier: i + 1, Spots[honours.Length - 1 - i])),
            .. isEmpty ? (Widget[])[
                new Text(Texts.NothingWonYet, Styles.Plain) { Place = BottomLeft(28, 22, 470, 40), Align = Align.Left },
                new Image(new Likeness(new Shape(Furniture.Mouse)) { Yaw = -20 }) { Place = BottomRight(26, 14, 112, 112) }] : [],
        ];
    }
}
