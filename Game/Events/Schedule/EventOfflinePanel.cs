namespace Game;

/// <summary>Greets a player who comes back to an event with what it has made without him. However it is closed, he gets that once.</summary>
public sealed class EventOfflinePanel : FreshPanel
{
    private const string Channel = "OfflineReward";

    private FairReturn? owed;

    /// <summary>How long the player was away.</summary>
    public int SecondsAway { get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;
    public override int Turn => -1;
    public override float Peace => 60; // he has come to see his fair, and not for offers

    public override void HidePanel()
    {
        Pay();
        base.HidePanel();
    }

    protected override Widget Lay() => new AwaySheet(owed = Reckon(SecondsAway, OfflinePanel.GetLongest()), Close);

    private static FairReturn Reckon(int away, int longest)
    {
        int minutes = Math.Min(away, longest) / 60;
        float part = G.dc.gsd.sceneBase.OfflineCoefficient;
        return new(away, longest, FairIncome.GetMoney() * minutes * part, FairIncome.GetExperience() * minutes * part, [.. MakeGoods()]);

        // The carts have taken the first load of everything.
        IEnumerable<(Goods, Currency)> MakeGoods()
        {
            foreach (var (type, made, load) in FairIncome.GetProduce())
            {
                var all = made * minutes * part;
                if (all > load) yield return (Goods.Of(type), all - load);
            }
        }
    }

    private void Pay()
    {
        if (owed is not { } back) return;
        owed = null;
        Rewards.Collect(ResourcesType.Money, back.Money, Channel);
        Rewards.Collect(ResourcesType.ActivityDirectorExp, back.Experience, Channel);
        foreach (var (goods, amount) in back.Goods) Wallet.Add(goods.Type, amount, Channel, isScene: true); // they lie in their barns
        GameTimeManager.Instance.ChangeOfflineTime();
        Tell(new AbsencePaid(Multiple: 1));
    }
}
