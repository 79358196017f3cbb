namespace Game;

// Every reward is given here: each kind goes to whom it belongs to.
public sealed partial class GameManager
{
    private const int MostIcons = 20;

    /// <summary>Gives a reward and shows it, on its way to where it is counted.</summary>
    public void GetReward(ResourcesType rewardType, Currency currency, string channel, RewardEffect effect = RewardEffect.Icons)
    {
        PlayerPrefsDictionary.Save(); // some come long after the press that earned them, as after a film
        switch (rewardType)
        {
            case ResourcesType.Income:
                Give(ResourcesType.Money, Economy.GetIncome() * currency);
                break;
            case ResourcesType.ADirectorExpMinute:
                Give(ResourcesType.ActivityDirectorExp, GetA_DirectorExpIncome() * currency.GetValueFloat());
                break;
            case ResourcesType.RoulettePoint:
                if (effect == RewardEffect.Icons) Fly(rewardType, currency);
                RouletteManager.Instance.RewardAddAccumulate(currency.GetValueInt());
                break;
            case ResourcesType.MaxSceneMoney:
                if (effect == RewardEffect.Icons) UIEffect.Instance.ShowMoneyburst();
                AddResource(ResourcesType.Money, currency, channel, world: Keys.HighestWorld.Value);
                break;
            case ResourcesType.RouletteDirector:
                Keys.HasRouletteDirector.Value = true;
                DirectorManager.Instance.HasUpgradeDirector();
                break;
            case ResourcesType.FreeChest or ResourcesType.RareChest or ResourcesType.EpicChest or ResourcesType.ResourceChest:
                ChestManager.Instance.OpenChest(rewardType, currency.GetValueInt());
                AddResource(rewardType, currency, channel);
                break;
            case ResourcesType.RareDirector or ResourcesType.EpicDirector:
                DirectorManager.Instance.GetRewardDirector(rewardType, currency.GetValueInt());
                AddResource(rewardType, currency, channel);
                break;
            case >= ResourcesType.PuzzleBag1 and <= ResourcesType.PuzzleBag5:
                PuzzleMgr.Instance.OpenPuzzleBag(rewardType, currency.GetValueInt(), channel);
                break;
            case >= ResourcesType.TimeMachine1 and <= ResourcesType.TimeMachine3 when ShopManager.Instance.GetTimeMachine(rewardType) is { } machine:
                Give(ResourcesType.Money, machine.GetRewards() * currency.GetValueInt());
                break;
            default:
                Give(rewardType, currency);
                break;
        }

        void Give(ResourcesType type, Currency amount)
        {
            if (effect == RewardEffect.Icons) Fly(type, amount);
            if (effect == RewardEffect.Text) UIEffect.Instance.ShowActiveMoneyText(type, amount);
            AddResource(type, amount, channel);
        }
    }

    private static void Fly(ResourcesType type, Currency amount)
    {
        if (type == ResourcesType.OmnipotentGachaCoin) UIEffect.Instance.ShowOmnipotentGachaCoinburst();
        else if (HasCounter(type)) UIEffect.FlyResCenter(type, (int)Math.Clamp(amount.GetValueFloat(), 0, MostIcons));
        else if (IsCountedElsewhere(type)) UIEffect.Instance.ShowActiveMoneyText(type, amount);
    }

    private static bool HasCounter(ResourcesType type) => type is ResourcesType.Money or ResourcesType.Diamond or ResourcesType.Coin
        or ResourcesType.ThemedGachaCoin or ResourcesType.SkillBook or ResourcesType.DirectorExpMachine
        or (>= ResourcesType.ActivityDirectorExp and <= ResourcesType.ActivityCoin7);

    // Its counter stands in a panel of its own, so there is nowhere to fly to.
    private static bool IsCountedElsewhere(ResourcesType type) =>
        type is ResourcesType.Ticket or ResourcesType.NormalRoulette or ResourcesType.RoulettePoint or ResourcesType.PuzzleExchangePiece;

    public void GetReward(string rewardType, Currency currency, string channel, RewardEffect effect = RewardEffect.Icons) =>
        GetReward(GetResource(rewardType), currency, channel, effect);

    /// <summary>Gives what a table says, <paramref name="times"/> over.</summary>
    public void GetReward(ResourcesData resData, string channel, float times = 1, RewardEffect effect = RewardEffect.Icons) =>
        GetReward(resData.GetResourcesType(), resData.GetResourcesCurrency() * times, channel, effect);

    public void GetReward(ResData resData, string channel, RewardEffect effect = RewardEffect.Icons) =>
        GetReward(resData.eType, resData.GetCurrency(), channel, effect);
}

/// <summary>How a reward is shown.</summary>
public enum RewardEffect
{
    None,

    /// <summary>Icons fly to where it is counted.</summary>
    Icons,

    /// <summary>The amount stands in the middle of the screen for a moment.</summary>
    Text,
}
