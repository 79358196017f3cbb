namespace Game;

/// <summary>A place in the ranking: a medal for the first three, a number for all others.</summary>
public sealed class RankMedal : Widget
{
    /// <summary>So many places have one.</summary>
    public const int Medals = 3;

    private const float Large = 100;

    public RankMedal(Func<int> rank, float side = 64)
    {
        OwnSize = new(side, side);
        Children =
        [
            new Image(null) { Place = Fill(), Look = () => Icons.MedalOf(rank()), IsGhost = true },
            new Text(() => $"{rank()}", side > Large ? Styles.BigStar : Styles.Amount)
            {
                Place = Fill(4, 0, 4, 0.13f * side),
                Align = Align.Centre,
                ShownIf = () => rank() <= Medals,
            },
            new Text(() => $"{rank()}", Styles.BigHeading) { Place = Fill(), Align = Align.Centre, ShownIf = () => rank() > Medals },
        ];
    }
}

/// <summary>The player's place, on the way to the ranking. It hides itself before he has one.</summary>
public sealed class RankTag : Image
{
    public RankTag(Func<int> rank) : base(Skins.PassLevel)
    {
        IsGhost = true;
        ShownIf = () => rank() > 0;
        Children = [new Text(() => $"{rank()}", Styles.Badge) { Place = Fill(3, 0, 3, 3), Align = Align.Centre }];
    }
}
