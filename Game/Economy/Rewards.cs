namespace Game;

/// <summary>Every reward is given here: each kind goes to whom it belongs to.</summary>
public static class Rewards
{
    private const int MostIcons = 20;

    /// <summary>Gives a reward and shows it, on its way to where it is counted.</summary>
    public static void Give(ResourcesType rewardType, Currency currency, string channel, RewardEffect effect = RewardEffect.Icons)
    {
        PlayerPrefsDictionary.Save(); // some come long after the press that earned them, as after a film
        switch (rewardType)
        {
            case ResourcesType.Income:
                Grant(ResourcesType.Money, GameManager.Economy.GetIncome() * currency);
                break;
            case ResourcesType.ADirectorExpMinute:
                Grant(ResourcesType.ActivityDirectorExp, FairIncome.GetExperience() * currency.GetValueFloat());
                break;
            case ResourcesType.RoulettePoint:
                if (effect == RewardEffect.Icons) Fly(rewardType, currency);
                RouletteManager.Instance.RewardAddAccumulate(currency.GetValueInt());
                break;
            case ResourcesType.MaxSceneMoney:
                if (effect == RewardEffect.Icons) UIEffect.Instance.ShowMoneyburst();
                Wallet.Add(ResourcesType.Money, currency, channel, world: Keys.HighestWorld.Value);
                break;
            case ResourcesType.RouletteDirector:
                DirectorManager.Instance.WelcomeFromWheel();
                break;
            case ResourcesType.FreeChest or ResourcesType.RareChest or ResourcesType.EpicChest or ResourcesType.ResourceChest:
                ChestManager.Instance.OpenChest(rewardType, currency.GetValueInt());
                Wallet.Add(rewardType, currency, channel);
                break;
            case ResourcesType.RareDirector or ResourcesType.EpicDirector:
                DirectorManager.Instance.GetRewardDirector(rewardType, currency.GetValueInt());
                Wallet.Add(rewardType, currency, channel);
                break;
            case >= ResourcesType.PuzzleBag1 and <= ResourcesType.PuzzleBag5:
                PuzzleMgr.Instance.OpenPuzzleBag(rewardType, currency.GetValueInt(), channel);
                break;
            case >= ResourcesType.TimeMachine1 and <= ResourcesType.TimeMachine3 when ShopManager.Instance.GetTimeMachine(rewardType) is { } machine:
                Grant(ResourcesType.Money, machine.GetRewards() * currency.GetValueInt());
                break;
            default:
                Grant(rewardType, currency);
                break;
        }

        void Grant(ResourcesType type, Currency amount)
        {
            if (effect == RewardEffect.Icons) Fly(type, amount);
            if (effect == RewardEffect.Text) UIEffect.Instance.ShowActiveMoneyText(type, amount);
            Wallet.Add(type, amount, channel);
        }
    }

    /// <summary>Gives what a table says, <paramref name="times"/> over.</summary>
    public static void Give(ResourcesData reward, string channel, float times = 1, RewardEffect effect = RewardEffect.Icons) =>
        Give(reward.GetResourcesType(), reward.GetResourcesCurrency() * times, channel, effect);

    /// <inheritdoc cref="Give(ResourcesType, Currency, string, RewardEffect)"/>
    public static void Give(ResData reward, string channel, RewardEffect effect = RewardEffect.Icons) =>
        Give(reward.eType, reward.GetCurrency(), channel, effect);

    /// <summary>Adds what was earned, with icons that fly to its counter. The wallet does not wait for them: what is noted as taken must be in it.</summary>
    public static void Collect(ResourcesType type, Currency amount, string channel)
    {
        UIEffect.FlyResCenter(type, Stage.Current.Random.Next(5, 10));
        Wallet.Add(type, amount, channel, isScene: true);
    }

    private static void Fly(ResourcesType type, Currency amount)
    {
        if (type == ResourcesType.OmnipotentGachaCoin) UIEffect.Instance.ShowOmnipotentGachaCoinburst();
        else if (HasCounter(type)) UIEffect.FlyResCenter(type, (int)Math.Clamp(amount.GetValueFloat(), 0, MostIcons));
        else if (IsCountedElsewhere(type)) UIEffect.Instance.ShowActiveMoneyText(type, amount);
    }

    private static bool HasCounter(ResourcesType type) => type is ResourcesType.Money or ResourcesType.Diamond or ResourcesType.Coin
        or ResourcesType.ThemedGachaCoin or ResourcesType.SkillBook or ResourcesType.DirectorExpMachine or ResourcesType.ActivityDirectorExp
        || Array.Exists(Goods.All, goods => goods.Type == type);

    // Its counter stands in a panel of its own, so there is nowhere to fly to.
    private static bool IsCountedElsewhere(ResourcesType type) =>
        type is ResourcesType.Ticket or ResourcesType.NormalRoulette or ResourcesType.RoulettePoint or ResourcesType.PuzzleExchangePiece;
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
