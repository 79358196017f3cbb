namespace Game;

/// <summary>
/// Saves diamonds while the player plays. He has to buy the hammer once; then he can empty the pig whenever there is enough in it, and one that was full
/// comes back larger.
/// </summary>
public sealed partial class PiggyBankCtr : SingleInstanceOfUIManager<PiggyBankCtr>
{
    private readonly Saved<int> level = new("PiggyBankLevel", 1);

    private bool isInit;

    private PiggyBankData Data => field ??= DataManager.ReadObject<PiggyBankData>("GameData/piggybank_data");
    private PiggyBank Pig => field ??= new(PiggyBankType.main, () => Row.rewardMaxValue);
    private PiggyBankLevelData Row => Data.piggyBankLevelData[CurLevel - 1];

    public int CurLevel => Math.Clamp(level.Value, 1, Data.piggyBankLevelData.Length);
    public bool IsMaxLevel => CurLevel == Data.piggyBankLevelData.Length;

    /// <summary>The levels that bring something by themselves.</summary>
    public PiggyBonus[] Bonuses => field ??= [.. Data.piggyBankLevelData.Where(row => row.levelReward > 0).Select(row => new PiggyBonus(row))];

    /// <summary>From how many diamonds on it can be emptied, and how many fit in.</summary>
    public int RewardMinValue => Row.rewardValue;

    /// <inheritdoc cref="RewardMinValue"/>
    public int RewardMaxValue => Row.rewardMaxValue;

    public bool CanReward => Pig.Value >= Row.rewardValue;
    public static bool IsUnlock => ShopManager.Instance.IsPiggyBank();

    /// <summary>How many diamonds are in it.</summary>
    public int CurRewardValue() => (int)Pig.Value;

    public override void Init()
    {
        if (isInit) return;
        isInit = true;
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.PiggyBankMainUI,
            () => (Pig.IsMax ? 1 : 0) + Bonuses.Count(bonus => StateOf(bonus) == RewardState.Ready));
    }

    /// <summary>Gives the player what is in it. Nothing happens while it is too little.</summary>
    public bool Reward()
    {
        if (!IsUnlock || !CanReward) return false;
        int diamonds = (int)MathF.Round(Pig.Value);
        bool isFull = Pig.IsMax;
        Pig.Empty();
        if (isFull && !IsMaxLevel) level.Value = CurLevel + 1;
        Rewards.Give(ResourcesType.Diamond, new Currency(diamonds), "PiggyBankClaim");
        return true;
    }

    public RewardState StateOf(PiggyBonus bonus) => bonus.IsTaken ? RewardState.Taken : bonus.Level <= CurLevel ? RewardState.Ready : RewardState.Ahead;

    public void Take(PiggyBonus bonus)
    {
        if (StateOf(bonus) != RewardState.Ready) return;
        bonus.Take();
        Rewards.Give(bonus.Reward, "PiggyBankLevelClaim");
    }

    protected override void OnCreate()
    {
        var gains = Data.piggyBankAccumulate;
        if (!GameManager.Kind.IsEvent) Hear<BuildingEnlarged>(news => Save((news.Price * gains.upgradeBuild).GetValueFloat())); // events have money like hay
        Hear<DiamondsPaid>(news => Save(news.Diamonds * gains.shopCost));
        Hear<DirectorRaised>(_ => Save(gains.upgradDirector));
        Hear<UnitEvolved>(_ => Save(gains.evolveUnit));
        Hear<WorksShortened>(_ => Save(gains.buildMakeAccelerate));
        Hear<AdRewarded>(_ => Save(gains.rewardAd));
        Hear<LotteryDrawn>(draw => AddPiggyBankActivityValue(draw.Price.GetValueFloat()));
        Hear<ProductBought>(news => NoteHammer(news.Product));
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.EventPiggy, () => EventPig.IsMax);
    }

    private void Save(float diamonds) => Pig.AddValue(diamonds);
}

/// <summary>What a level of the pig brings, once.</summary>
public sealed class PiggyBonus(PiggyBankLevelData row) : OneTimeGift($"PiggyBankExtraLevel{row.level}", new(ResourcesType.Diamond, row.levelReward))
{
    public int Level => row.level;
}
