namespace Game;

/// <summary>Why the player should look at an event again where he has been. The first reason that holds is the one he sees.</summary>
public sealed class EventReasons
{
    private const int DrawTokens = 5;

    // Only what was already there when the player came home is a reason to go back, and until he has taken it.
    private bool? hadReward, hadTokens;

    private static MilestoneWay Way => EventMilestoneManager.Instance.Way;

    public Picture? Find()
    {
        if (EventSceneEnterManager.Instance.curEventSceneData is not { sceneStatus: EventSceneStatus.Doing, IsEntered: true } scene) return null;
        if (GameTimeManager.GetWorldOfflineTime(scene.worldId) >= OfflinePanel.GetLongest()) return Icons.Clock;
        if (HasFreeTokens()) return Icons.Gift;
        if ((hadReward ??= Way.Waiting() > 0) && Way.Waiting() > 0) return Icons.Of(Way.Reward().eType);
        return (hadTokens ??= HasTokens()) && HasTokens() ? Icons.ThemedGachaCoin : null;
    }

    // A machine of the house is of no use there.
    private static bool HasFreeTokens() => ShopManager.Instance.lstEventSceneRes.Exists(static item => item.Payment is { Waiting: > 0, Machines: 0 });

    private static bool HasTokens() => G.dc.HasEnoughItems(nameof(ResourcesType.ThemedGachaCoin), new Currency(DrawTokens));
}
