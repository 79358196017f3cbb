namespace Game;

/// <summary>What there is of a currency. Gained things fly to it, and where more is sold a click leads there.</summary>
public sealed class WalletCounter : MainUITag
{
    private readonly ResourcesType type;
    private readonly Counter counter;

    /// <param name="more">The name of the plus that leads to a page of the shop. Without one there is none.</param>
    public WalletCounter(ResourcesType type, string format, string? more = null, ProductType page = ProductType.None) : base(type + "Text")
    {
        this.type = type;
        var name = type.ToString();
        var money = new RollingAmount(() => G.dc.GetItems(name));
        OwnSize = new(138, 50);
        Meaning = () => Texts.NameOf(type);
        Children =
        [
            money,
            counter = new Counter(Icons.Of(type), () => Write(money.Shown, format)) { Place = Fill() },
        ];
        if (more is not null) Node.Add(new MoreButton(more, page) { Place = Fill(0, 0, -14, 0) });
    }

    protected override void OnStart() => UIEffect.Instance.SignUIEndPosition(type.ToString(), counter, Pulse);

    private static Phrase Write(Currency amount, string format)
    {
        if (format == "0") return $"{amount:0}"; // a choice between two such texts would make strings of them
        return $"{amount:k}";
    }

    private void Pulse()
    {
        UIEffect.Instance.Flash(type);
        counter.Node.Scale = 1.08f;
        counter.ScaleTo(1, 0.15f);
    }

    /// <summary>The plus that sticks out of a counter's end. The whole counter can be pressed.</summary>
    private sealed class MoreButton : MainUITag
    {
        public MoreButton(string name, ProductType page) : base(name)
        {
            IsUnlock = Active = false;
            Children = [new Image(Icons.Plus) { Place = Right(0, 36, 36), IsGhost = true }];
            Clicked = () => MainUI.OpenShop(page);
        }
    }
}
