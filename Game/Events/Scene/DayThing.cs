namespace Game;

/// <summary>The clock in the middle of the desk: how late it is for the nuns, how many of them work, and the way to all of them.</summary>
public sealed class DayThing(string name, string opens) : HudButton(name, Icons.FairNun, Texts.People, opens)
{
    public void Show(FairStatus status)
    {
        Node.Clear();
        Node.Add(
        [
            new Button(Skins.DayPlate)
            {
                Place = Top(0, 140, 140),
                Clicked = Press,
                Children =
                [
                    new DayDial(status.Day, new Image(null) { OwnSize = new(70, 70), Look = () => status.Day.IsNight ? Icons.DozingNun : Icons.FairNun })
                    {
                        Place = Centre(0, 2, 130, 130),
                        IsGhost = true,
                    },
                    new Badge(() => status.Idle) { Place = TopRight(-10, -10, 34, 34) },
                ],
            },
            new Text(() => $"{status.Working()}/{status.Nuns()}", Styles.Button) { Place = Bottom(10, 138), IsGhost = true },
        ]);
    }
}
