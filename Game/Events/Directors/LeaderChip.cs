namespace Game;

/// <summary>The director of a building in its sheet.</summary>
public sealed class LeaderChip : Button
{
    public LeaderChip(EventDirector director) : base(Skins.Row)
    {
        Clicked = director.Show;
        Children =
        [
            new Image(director.Look.Portrait) { Place = Left(8, 90, 90), IsGhost = true },
            new Text(director.Lesson.Now, Styles.BigEffect) { Place = TopRight(8, 20, 72, 34), Align = Align.Centre },
            new Text(() => Texts.Level(director.CurLevel), Styles.Badge) { Place = BottomRight(8, 18, 72, 26), Align = Align.Centre },
            new Image(Icons.Up) { Place = TopRight(-12, -14, 46, 46), IsGhost = true, ShownIf = () => director.CanUpgarde },
        ];
    }
}
