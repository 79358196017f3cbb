namespace Game;

/// <summary>A leader in the list: his face, how much more his house makes thanks to him, and whether he can learn something.</summary>
public sealed class LeaderCard : Button
{
    public LeaderCard(LeaderView leader) : base(Skins.LeaderFrame)
    {
        OwnSize = new(154, 240);
        Clicked = leader.Open;
        Children =
        [
            new Image(leader.Goods.Plate)
            {
                Place = Fill(9, 9, 9, 92),
                IsGhost = true,
                Children =
                [
                    new Image(leader.Look.Portrait) { Place = Fill(8, 6, 8, 8) },
                    new Image(leader.Goods.Icon) { Place = TopLeft(-4, -4, 44, 44) },
                    new Text(() => Texts.Level(leader.Learning.Level()), Styles.Badge) { Place = BottomRight(6, -4, 90) },
                ],
            },
            new Text(leader.Learning.Name, Styles.CardName) { Place = Foot(43, 46, 10), Align = Align.Centre, Wraps = true },
            new Text(leader.Learning.Now, Styles.BigEffect) { Place = Foot(11, 32, 12), Align = Align.Centre },
            new Image(Icons.Up) { Place = TopRight(-12, -12, 54, 54), IsGhost = true, ShownIf = () => leader.CanLearn },
        ];
    }
}
