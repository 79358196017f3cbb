namespace Game;

/// <summary>What there is to say about an open building of an event, seen from afar.</summary>
public enum StallNews
{
    None,

    /// <summary>Everything is there for the next level.</summary>
    CanGrow,

    /// <summary>The house has grown, and the player has not looked yet.</summary>
    HasGrown,

    /// <summary>Nobody can go on working, since something is used up.</summary>
    LacksGoods,

    /// <summary>All places are taken but those for which the director has to learn more, and he can do so now.</summary>
    DirectorCanLearn,
    HasFreePlaces,
}

/// <summary>Over a building in which nuns make something: what the player can do there, or why it stands still. One thing at a time.</summary>
public sealed class StallNotice : Sign
{
    public StallNotice(EventBuild building)
    {
        Scale = 0.017f; // one reads it when the whole fair is in view
        Children =
        [
            new Image(null)
            {
                OwnSize = new(92, 86),
                ShownIf = () => building.News != StallNews.None && !CameraManager.Instance.InUpgardeUI, // a sheet says all of it itself
                Look = () => building.News switch
                {
                    StallNews.CanGrow => Skins.Green,
                    StallNews.HasGrown => Skins.Gold,
                    StallNews.LacksGoods => Skins.Red,
                    _ => Skins.Sand,
                },
                Children =
                [
                    new Image(null)
                    {
                        Place = Centre(0, 3, 62, 62),
                        Look = () => building.News switch
                        {
                            StallNews.CanGrow => Icons.Hammer,
                            StallNews.HasGrown => Icons.Star,
                            StallNews.LacksGoods => building.Missing?.Icon,
                            StallNews.DirectorCanLearn => Icons.Director,
                            _ => Icons.FairNun,
                        },
                    },
                ],
            },
        ];
    }
}
