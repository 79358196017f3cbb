namespace Game;

/// <summary>The two merge events of the year. The player's stars open them; then the way to one is there for as long as it is on.</summary>
public sealed class CompositePairingMgr : SingleInstance<CompositePairingMgr>
{
    private readonly List<MergeEvent> unlocked = [];

    public MergeEvent OktoberfestData => field ??= new(G.Oktoberfest, MergeSeason.Autumn);
    public MergeEvent ChristmasData => field ??= new(G.Christmas, MergeSeason.Christmas);

    public void UnlockOktoberfest() => Unlock(OktoberfestData);
    public void UnlockChristmas() => Unlock(ChristmasData);

    public override void Init()
    {
        Listen(GameManager.perSecondUpdataAction, () => unlocked.ForEach(Pass));
        Listen(GameTimeManager.DailyRefreshAction, () => unlocked.ForEach(static season => season.BeginDay()));
    }

    /// <summary>What a pack is good for, and that it stays so.</summary>
    public Phrase SayEffectOf(string productId)
    {
        var pack = OktoberfestData.Packs.Concat(ChristmasData.Packs).First(pack => pack.Product.productId == productId);
        return $"{Texts.EffectOf(pack.Row)}\n{Texts.PacksLast()}";
    }

    private void Unlock(MergeEvent season)
    {
        if (unlocked.Contains(season)) return;
        unlocked.Add(season);
        season.ShowDot();
        ShowWay(season);
    }

    private void Pass(MergeEvent season)
    {
        if (season.IsOn) season.Pass();
        ShowWay(season);
    }

    private void ShowWay(MergeEvent season)
    {
        if (GameManager.Instance.mainUI?.GetTag($"{season.Name}Button") is not { } way || way.IsUnlock == season.IsOn) return;
        if (season.IsOn)
        {
            way.Unlock();
            season.Season.Preload();
        }
        else way.Lock();
        var panel = $"{season.Name}Panel";
        if (season.IsOn || !UIManager.Instance.IsShowPanel(panel)) return;
        if (UIManager.IsOpen<MergeWindow>()) UIManager.Close<MergeWindow>(); // it offers more for the stall
        UIManager.Instance.HideUI(panel);
    }
}
