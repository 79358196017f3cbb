namespace Game;

/// <summary>One director: his level, the cards held for him, and what he does for the house.</summary>
public sealed partial class Director
{
    private const string DIRECTOR_LEVEL = "director_level", DIRECTOR_EXP = "director_exp";
    private const int CardsWithoutRows = 100;

    public Director(DirectorData data)
    {
        directorData = data;
        level = SavedLevels.Settle(DIRECTOR_LEVEL + data.id, GM.IsUnlockDirector ? 1 : 0, LastLevel);
        exp = Math.Max(PlayerPrefsDictionary.GetInt(DIRECTOR_EXP + data.id, 0), 0);
        directorState = level >= LastLevel ? DirectorState.FullLevel
            : level > 0 ? DirectorState.Unlock
            : exp > 0 ? DirectorState.HoldButLock
            : DirectorState.Lock;
    }

    public DirectorData directorData { get; }

    /// <summary>0 until he is hired.</summary>
    public int level { get; private set; }

    /// <summary>The cards held for him.</summary>
    public int exp { get; private set; }

    public DirectorState directorState { get; private set; }

    /// <summary>Whether this world shows the director.</summary>
    public bool IsShow { get; set; } = true;

    /// <summary>Of what kind his cards are.</summary>
    public ResourcesType Card => directorData.quality == DirectorQuality.Epic ? ResourcesType.EpicCard : ResourcesType.RareCard;

    private int LastLevel => Math.Max(directorData.directorUpgradeData.Length, 1);
    private DirectorUpgradeData? Row => directorData.directorUpgradeData.ElementAtOrDefault(Math.Max(level - 1, 0));

    public static int GetAnyLevel(int id) => PlayerPrefsDictionary.GetInt(DIRECTOR_LEVEL + id, 0);

    public bool IsUnlock() => directorState >= DirectorState.Unlock;
    public bool IsFullLevel() => directorState == DirectorState.FullLevel;

    /// <summary>Whether the director has come into view and holds no card yet.</summary>
    public bool IsNew() => directorState == DirectorState.HoldButLock && exp == 0;

    /// <summary>Whether chests may hold his cards.</summary>
    public bool IsCanGain() => IsShow && directorState switch
    {
        DirectorState.Lock => false,
        DirectorState.HoldButLock => directorData.ChestCanOpen_NoUnlock,
        _ => directorData.ChestCanOpen_Unlock,
    };

    /// <summary>Whether he can be hired or gain a level now.</summary>
    public bool IsCanUpGrade() => IsShow && directorState is DirectorState.HoldButLock or DirectorState.Unlock && IsBuildingOpen()
        && exp >= GetCurLevelNeedCardCount() && G.dc.HasEnoughItems(G.COIN, new Currency(GetCurLevelNeedCoinCount()));

    public int GetCurLevelNeedCardCount() => !IsUnlock() ? directorData.unlockCount : Row?.needExp ?? CardsWithoutRows;
    public int GetCurLevelNeedCoinCount() => !IsUnlock() ? 0 : Row?.needCoin ?? 0;

    /// <summary>How many of the cards for the next level there are, from 0 to 1.</summary>
    public float CardShare => IsFullLevel() ? 1 : Math.Clamp((float)exp / GetCurLevelNeedCardCount(), 0, 1);

    /// <summary>What is missing for the next level and can be had for diamonds. Nothing while something else keeps him from it.</summary>
    public List<ResourcesUsed> GetMissing()
    {
        var missing = new List<ResourcesUsed>();
        if (!IsShow || directorState is DirectorState.Lock or DirectorState.FullLevel || !IsBuildingOpen()) return missing;
        int cards = GetCurLevelNeedCardCount() - exp, coins = GetCurLevelNeedCoinCount() - G.dc.GetItemInt(G.COIN);
        if (cards > 0) missing.Add(new(Card, $"{cards}", directorData.id));
        if (coins > 0) missing.Add(new(ResourcesType.Coin, new Currency(coins)));
        return missing;
    }

    /// <summary>What he adds to an effect; nothing before he is hired.</summary>
    public float GetEffectValue(DirectorEffectType type)
    {
        int index = Array.IndexOf(directorData.effect, type);
        if (!IsUnlock() || index < 0 || Row is not { } row) return 0;
        return IsWhole(type) ? row.effectValues[index] : row.effectValues[index] / 10000f;
    }

    public void AddExp(int count)
    {
        if (directorState == DirectorState.Lock) directorState = DirectorState.HoldButLock;
        SetCards(exp + count);
    }

    /// <summary>Hires him, or raises him a level, for what it costs.</summary>
    public void Upgrade()
    {
        var (cards, coins) = (GetCurLevelNeedCardCount(), GetCurLevelNeedCoinCount());
        if (coins > 0) Wallet.Pay(ResourcesType.Coin, new Currency(coins), $"DirecotrUpgrade{directorData.id}");
        SetCards(Math.Max(exp - cards, 0));
        UpgradeFree();
    }

    /// <summary>Raises the director as a gift.</summary>
    public void UpgradeFree()
    {
        if (IsFullLevel()) return;
        float strength = NunStrength();
        level++;
        PlayerPrefsDictionary.SetInt(DIRECTOR_LEVEL + directorData.id, level);
        directorState = level >= LastLevel ? DirectorState.FullLevel : DirectorState.Unlock;
        if (NunStrength() > strength) CharacterManager.Instance.AllNunsAddPhysicalStrength((int)(NunStrength() - strength));
        Stage.Current.News.Tell(new DirectorRaised(directorData.id, level));
    }

    /// <summary>Comes into view when the house has come far enough for him. What was bought or won hires him at once.</summary>
    public void ReviewUnlock()
    {
        if (level > 0 || !IsShow) return;
        if (IsBought()) UpgradeFree();
        else if (directorState == DirectorState.Lock && IsBuildingOpen() && IsStarLevelReached()) directorState = DirectorState.HoldButLock;
    }

    private static float NunStrength() => DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.NunPhysicalStrength);
    private static bool IsWhole(DirectorEffectType type) => type is DirectorEffectType.OfflineTime or DirectorEffectType.NunPhysicalStrength;

    private bool IsBought() => directorData.employType switch
    {
        ManagerEmployType.ShopOfflineManager => ShopManager.Instance.IsOfflineManager(),
        ManagerEmployType.ShopIncomeManager => ShopManager.Instance.IsIncomeManager(),
        ManagerEmployType.RouletteIncomeManager => Keys.HasRouletteDirector.Value,
        _ => false,
    };

    private bool IsStarLevelReached() => directorData.employType is ManagerEmployType.star or ManagerEmployType.all_star
        && StarLevelManager.Instance.GetStarLevel() >= directorData.employCondition;

    /// <summary>A director without a building can always work.</summary>
    public bool IsBuildingOpen() => directorData.OnBuildId == -1 || UpgradeManager.Instance.GetBuildUnlock(directorData.OnBuildId);

    private void SetCards(int count)
    {
        exp = count;
        PlayerPrefsDictionary.SetInt(DIRECTOR_EXP + directorData.id, count);
    }
}
