namespace Game;

/// <summary>What an event still owes the player when it is over. Money of the event is nothing by then, and falls away.</summary>
internal static class EventRewards
{
    private const string Channel = "ActivityMilestone";

    /// <summary>Pays everything, and returns what it was. Each thing is noted as taken before it is paid, so that nobody gets it twice.</summary>
    public static ResData[] Pay(RewardEffect effect)
    {
        ResData[] gifts = [.. EventMilestoneManager.Instance.TakeAll().Where(static gift => IsOfUse(gift.eType))];
        foreach (var gift in gifts) GameManager.Instance.GetReward(gift, Channel, effect);
        return gifts;
    }

    /// <summary>Whether a reward is worth anything at home.</summary>
    public static bool IsOfUse(ResourcesType type) =>
        type is not (ResourcesType.Income or ResourcesType.ADirectorExpMinute) && !ActivitySave.ResourcesList.Contains($"{type}");
}
