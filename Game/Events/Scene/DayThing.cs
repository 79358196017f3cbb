namespace Game;

/// <summary>The clock in the middle of the desk: how late it is for the nuns, how many of them work, and the way to all of them.</summary>
public sealed class DayThing : HudButton
{
    public DayThing(string name, Action clicked) : base(name, Icons.FairNun, Texts.People, clicked)
    {
        var day = FairDay.Now;
        Node.Clear();
        Children =
        [
            new Button(Skins.DayPlate)
            {
                Place = Top(0, 140, 140),
                Clicked = Press,
                Meaning = Texts.People,
                Children =
                [
                    new DayDial(day, new Image(null) { OwnSize = new(70, 70), Look = () => day.IsNight ? Icons.DozingNun : Icons.FairNun })
                    {
                        Place = Centre(0, 2, 130, 130),
                        IsGhost = true,
                    },
                    new Badge(RedDotTag.IdleNuns) { Place = TopRight(-10, -10, 34, 34) },
                ],
            },
            new Text(() => $"{Nuns.NowNumber - Nuns.Unassigned}/{Nuns.NowNumber}", Styles.Button) { Place = Bottom(10, 138), IsGhost = true },
        ];
    }

    private static EventDormitoryMgr Nuns => EventDormitoryMgr.Instance;
}
