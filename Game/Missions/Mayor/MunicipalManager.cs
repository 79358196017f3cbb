namespace Game;

/// <summary>
/// The mayor of a world. He pays for the candles that are lit in it, and for each step once and in order. What has been reached never gets less.
/// </summary>
public sealed class MunicipalManager : SingleInstance<MunicipalManager>
{
    internal const string Placement = "municipal_Ads_Double";

    private MunicipalMission[] missions = [];

    /// <summary>Who he is in this world.</summary>
    public MayorData Mayor { get; private set; } = new();

    public IReadOnlyList<MunicipalMission> Missions => missions;

    /// <summary>All candles of this world so far.</summary>
    public int Total => PlayerPrefsDictionary.GetInt(TotalKey, 0);

    /// <summary>The step the player is on his way to, or none when he has taken them all.</summary>
    public MunicipalMission? Next => Array.Find(missions, mission => !IsHasGotReward(mission.id));

    /// <summary>Whether the mayor's reward waits.</summary>
    public bool IsReady => Next is { } next && Total >= next.conditionValue;

    private static int World => GameManager.Instance.WorldId;
    private static string TotalKey => $"municipal_num_save{World}";

    public override void Init()
    {
        var table = DataManager.ReadObject<MunicipalConfig>("GameData/municipal_data");
        Mayor = Array.Find(table.municipalConfig, mayor => mayor.id == World) ?? new();
        if (AbData.GetABValue(AbData.gold_to_belif) == 1) table = DataManager.ReadObject<MunicipalConfig>(AbData.Variant + "municipal_data_GtoB");
        missions = Array.Find(table.municipalMissionGroup, group => group.id == World)?.missions ?? [];
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.MunicipalRewardTips, () => IsReady);
        if (SceneData.Instance.isMunicipalActive) Hear<CandlesLit>(AddWeight);
    }

    public static bool IsHasGotReward(int id) => PlayerPrefsDictionary.GetInt(RewardKey(id), 0) == 1;

    /// <summary>Takes what waits, <paramref name="multiple"/> over; nothing where nothing waits.</summary>
    public void GetReward(int multiple)
    {
        if (!IsReady || Next is not { } mission) return;
        PlayerPrefsDictionary.SetInt(RewardKey(mission.id), 1);
        Rewards.Give(mission.resourcesData.eType, mission.resourcesData.GetCurrency() * multiple, "MunicipalRewards");
        Tell(new MayorRewarded(mission.id, multiple));
    }

    /// <summary>Takes the mayor's reward twice, for a film.</summary>
    public void GetDoubleReward()
    {
        if (IsReady) AdsManager.PlayAd(Placement).Then(() => GetReward(2));
    }

    private void AddWeight(CandlesLit candles)
    {
        if (candles.Count <= 0) return;
        PlayerPrefsDictionary.SetInt(TotalKey, Total + candles.Count);
        if (candles.Place is { } place) SceneCanvas.Instance.ShowMunicipalProgress(place, candles.Count);
        else UIEffect.FlyResCenter(ResourcesType.Municipal, candles.Count);
    }

    private static string RewardKey(int id) => $"municipal_reward_{id}_{World}_";
}

/// <summary>The player has taken what the mayor pays for a step.</summary>
public sealed record MayorRewarded(int Mission, int Multiple);
