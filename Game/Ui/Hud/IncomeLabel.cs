namespace Game;

/// <summary>What the world earns in a minute, and how many times it is being paid.</summary>
public sealed class IncomeLabel : Image
{
    private const int MostDigits = 9999;

    private readonly Text words;
    private string income = "0";
    private int markup = 1;

    public IncomeLabel() : base(Skins.TimeTag)
    {
        Layout = Row(gap: 14, padding: new(16, 3, 16, 5));
        Children =
        [
            words = new Text(() => $"{income}{Texts.Of("Text_Minu")}", Styles.Income),
            new Text(() => $"x{markup}", Styles.IncomeTimes) { ShownIf = () => markup > 1 },
        ];
    }

    public void Refresh()
    {
        var earned = GameManager.Economy.GetIncome();
        income = earned > new Currency(MostDigits) ? earned.ToString("K", Phrase.Numbers) : earned.GetValueIntNumber();
        markup = GameManager.Instance.GetIncomeMarkup();
        words.LightUp(1.1f, after: () => AdsCtrl.Instance.IsADSDouble ? Glow.Green : Colour.White);
    }
}
