namespace Game;

/// <summary>What an event still owes when it is over. It is paid at home, where its money and its goods are of no use any more.</summary>
public static class Owed
{
    /// <summary>Gives what is of use, and says what that was.</summary>
    public static ResData[] Pay(IEnumerable<ResData> rewards, string channel)
    {
        ResData[] lasting = [.. rewards.Where(reward => Lasts(reward.eType))];
        foreach (var reward in lasting) GameManager.Instance.GetReward(reward, channel, RewardEffect.None);
        return lasting;
    }

    private static bool Lasts(ResourcesType type) => !ActivitySave.ResourcesList.Contains($"{type}")
        && type is not (ResourcesType.Income or ResourcesType.ADirectorExpMinute or ResourcesType.ThemedGachaCoinBuff);
}
