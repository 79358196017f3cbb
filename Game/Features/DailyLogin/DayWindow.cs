namespace Game;

/// <summary>A day of the week's gifts: a window of the house. Its shutters are closed until its day, then there is light in it.</summary>
public sealed class DayWindow : Button
{
    public DayWindow(Func<Phrase> day, Func<ResData> gift, Func<RewardState> state, Action take) : base(null)
    {
        OwnSize = new(196, 214);
        Look = () => state() switch { RewardState.Ready => Icons.LitWindow, RewardState.Taken => Icons.DarkWindow, _ => Icons.ShutWindow };
        Clicked = () =>
        {
            if (state() == RewardState.Ready) take();
        };
        Children =
        [
            new Image(null) { Place = Centre(0, 2, 84, 84), Look = () => Icons.Of(gift().eType), IsGhost = true, ShownIf = () => state() != RewardState.Taken },
            new Text(() => Texts.Amount(gift().eType, gift().GetCurrency()), Styles.Amount)
            {
                Place = Centre(0, -42, 150),
                Align = Align.Centre,
                ShownIf = () => state() != RewardState.Taken,
            },
            new Image(Icons.Check) { Place = Centre(0, 4, 96, 96), IsGhost = true, ShownIf = () => state() == RewardState.Taken },
            new Text(day, Styles.Badge) { Place = Bottom(20, 164), Align = Align.Centre },
        ];
    }
}
