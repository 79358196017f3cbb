namespace Game;

/// <summary>One director: what he does, what he will do after the next level, and what that takes. What is missing can be had for diamonds.</summary>
public sealed class DirectorUpgardePanel : FreshPanel
{
    private DirectorSheet? sheet;

    /// <summary>Whom it is about.</summary>
    public Director? Director { private get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    protected override Widget? Lay() => sheet = Director is null ? null : Lay(Director);

    protected override void OnCreate() => Hear<DirectorRaised>(news =>
    {
        if (Active && news.Director == Director?.directorData.id) sheet?.Celebrate(news.Level);
    });

    private DirectorSheet Lay(Director director)
    {
        var card = director.Look.Rarity == Rarity.Epic ? Icons.EpicCard : Icons.RareCard;
        return new(director.View,
            [
                .. director.directorData.effect.Select((_, i) => new EffectRow(director, i)),
                new ProgressBar(() => director.CardShare, SayCards) { Place = Wide(36) },
                new Text(SayWhy, Styles.Plain) { Place = Wide(100), Wraps = true, Align = Align.Centre },
            ],
            [
                Button(Icons.Coin, Texts.LevelUp, director.GetCurLevelNeedCoinCount, director.IsCanUpGrade,
                    () => director.IsUnlock() && !director.IsFullLevel()),
                Button(card, Texts.Hire, director.GetCurLevelNeedCardCount, director.IsCanUpGrade, () => IsToHire() && !LacksCards()),
                Button(Icons.Diamond, Texts.Hire, Diamonds, () => G.dc.HasEnoughItems(G.DIAMOND, new Currency(Diamonds())), () => IsToHire() && LacksCards()),
            ],
            Close);

        PriceButton Button(Icon icon, Func<Phrase> label, Func<int> price, Func<bool> canPay, Func<bool> isDue) =>
            new(new Price(icon, () => $"{price()}", canPay), () => Rise(director))
            {
                Place = Centre(0, 0, 300, 92),
                Label = label,
                ShownIf = isDue,
            };

        bool IsToHire() => director.directorState == DirectorState.HoldButLock;
        bool LacksCards() => director.exp < director.GetCurLevelNeedCardCount();
        int Diamonds() => (director.GetCurLevelNeedCardCount() - director.exp) * ResourcesTips.DiamondsFor(director.Card);

        Phrase SayCards() => director.IsFullLevel() ? Texts.Max() : Texts.CardsHeld(director.exp, director.GetCurLevelNeedCardCount());

        Phrase SayWhy() => director.directorState switch
        {
            DirectorState.FullLevel => Texts.BestOfAll(),
            DirectorState.Lock => director.GetUnlockStr(),
            _ => director.Look.Fame,
        };
    }

    private void Rise(Director director)
    {
        if (sheet is { IsCelebrating: true }) return;
        if (Upgrade(director, []) || director.GetMissing() is not { Count: > 0 } missing) return;
        UIManager.Get<ResourcesTips>().ShowTips(() => Upgrade(director, missing), Texts.CardsAreMissing, missing, "Director");
    }

    /// <param name="bought">What has been bought for it with diamonds.</param>
    private static bool Upgrade(Director director, List<ResourcesUsed> bought)
    {
        int id = director.directorData.id;
        if (!DirectorManager.Instance.DirectorUpgrade(id)) return false;
        Stage.Current.News.Tell(new DirectorTrained(id, director.level, Sum(isCoin: false), Sum(isCoin: true)));
        return true;

        Currency Sum(bool isCoin) => bought.Find(part => part.resourceType == ResourcesType.Coin == isCoin)?.currency ?? new Currency();
    }
}
