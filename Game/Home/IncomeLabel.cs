namespace Game;

/// <summary>What the world earns in a minute, and how many times it is being paid.</summary>
public sealed class IncomeLabel : Image
{
    private readonly Text words;
    private Currency income = new();
    private int markup = 1;

    public IncomeLabel() : base(Skins.TimeTag)
    {
        Layout = Row(gap: 14, padding: new(16, 3, 16, 5));
        Children =
        [
            words = new Text(() => Texts.PerMinute(income), Styles.Income),
            new Text(() => $"x{markup}", Styles.IncomeTimes) { ShownIf = () => markup > 1 },
        ];
    }

    public void Refresh()
    {
        income = GameManager.Economy.GetIncome();
        markup = GameManager.Instance.GetIncomeMarkup();
        words.LightUp(1.1f, after: () => AdsCtrl.Instance.IsADSDouble ? Glow.Green : Colour.White);
    }
}
