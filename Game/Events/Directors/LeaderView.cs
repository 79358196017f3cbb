namespace Game;

/// <summary>Who leads a house of the fair. The more he has learnt, the more it makes.</summary>
/// <param name="Learning">How many times as much his house makes, now and after the next level, and what that level takes.</param>
/// <param name="Most">His highest level.</param>
public sealed record LeaderView(DirectorLook Look, Goods Goods, LevelOffer Learning, int Most)
{
    /// <summary>The level at which he makes room for one more nun; 0 when there is no more to make.</summary>
    public Func<int> NextPlace { get; init; } = static () => 0;

    /// <summary>Shows all about him.</summary>
    public Action Open { get; init; } = static () => { };

    public bool CanLearn => Learning.IsForSale() && Learning.Price.CanPay();
}

/// <summary>The leader of a house in its sheet.</summary>
public sealed class LeaderChip : Button
{
    public LeaderChip(LeaderView leader) : base(Skins.Row)
    {
        Clicked = leader.Open;
        Children =
        [
            new Image(leader.Look.Portrait) { Place = Left(8, 90, 90), IsGhost = true },
            new Text(leader.Learning.Now, Styles.BigEffect) { Place = TopRight(8, 20, 72, 34), Align = Align.Centre },
            new Text(() => Texts.Level(leader.Learning.Level()), Styles.Badge) { Place = BottomRight(8, 18, 72, 26), Align = Align.Centre },
            new Image(Icons.Up) { Place = TopRight(-12, -14, 46, 46), IsGhost = true, ShownIf = () => leader.CanLearn },
        ];
    }
}
