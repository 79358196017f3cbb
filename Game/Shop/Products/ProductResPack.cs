namespace Game;

/// <summary>A gift bag that comes when the player has got somewhere. It can be bought a few times, and some are gone after a while.</summary>
public sealed class ProductResPack(LockResPackData row) : ProductBase(row, () => SceneData.Instance.isShopResPack)
{
    private const string Tag = "product_res_pack";

    private readonly Saved<int>
        bought = new(Tag + row.productId, 0),
        hasBeenShown = new($"{Tag}_first_{row.productId}", 0),
        passed = new($"{Tag}_limit_time_{row.productId}", 0),
        isOver = new($"{Tag}_limitTime_Finish_{row.productId}", 0);

    // One that nobody can read must not keep the pack away; the rules for tables name it.
    private readonly PackCondition[] conditions = [.. row.unlockCustom.Select(PackCondition.Read).OfType<PackCondition>()];

    private bool isUnlock;

    public ResData[] Content => row.lstRewards;
    public override IEnumerable<ResData> Worth => Content;

    /// <summary>Seconds until it is gone; none when it stays.</summary>
    public int SecondsLeft => row.durationM > 0 ? Math.Max(row.durationM * 60 - passed.Value, 0) : 0;

    /// <summary>How often it can still be bought.</summary>
    public int LimitCount() => Math.Max(row.buyCount - bought.Value, 0);

    /// <summary>Whether the pack has come and has not been shown to the player yet.</summary>
    public bool IsFirstUnlock() => hasBeenShown.Value == 0 && IsShowUI();

    public void SetShowFirst() => hasBeenShown.Value = 1;

    public override bool IsShowUI() => isOver.Value == 0 && LimitCount() > 0 && IsUnlock() && base.IsShowUI();

    /// <summary>Once it has come it stays for as long as the game runs.</summary>
    public bool IsUnlock() => isUnlock = isUnlock
        || (StarLevelManager.Instance.GetStarLevel() >= row.unlockStar && Array.TrueForAll(conditions, static condition => condition.Holds()));

    /// <summary>Lets time pass for the pack, from the moment it has come, also while nobody plays.</summary>
    public override void Pass(float seconds)
    {
        if (row.durationM <= 0 || isOver.Value == 1 || !IsUnlock()) return;
        passed.Value = (int)Math.Min(passed.Value + (long)seconds, row.durationM * 60L);
        if (SecondsLeft == 0) isOver.Value = 1;
    }

    protected override void Give()
    {
        bought.Value++;
        foreach (var part in Content) Rewards.Give(part, productId);
    }
}
