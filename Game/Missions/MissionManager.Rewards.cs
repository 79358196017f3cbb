namespace Game;

// What finished tasks pay.
public sealed partial class MissionManager
{
    /// <summary>A player who takes one reward after another lets no more seconds pass between them. So long no task moves away below his hand.</summary>
    public const float RewardPause = 0.8f;

    /// <summary>Takes a reward and goes on with the next task. False when there is nothing to take.</summary>
    public bool GetNormalMissionReward(int id)
    {
        if (current.Find(mission => mission.id == id) is not { IsReady: true } mission) return false;
        mission.FinishComplete();
        ClaimedMissions.Add(world, id);
        current.Remove(mission);
        Refill();
        CountMilestone();
        Rewards.Give(mission.Reward.eType, GetAmount(mission.Reward), $"Mission{id}");
        Tell(new MissionRewarded(mission));
        GameManager.Instance.MissionCompleteUpdateUI();
        return true;
    }

    /// <summary>Which task a press on one is for. Where one has just been paid it is for the next reward, if another waits.</summary>
    public Mission? MeantBy(Mission task) => task.IsClaimed ? current.Find(static mission => mission.IsReady) : task;

    /// <summary>What a task of this world pays.</summary>
    public static Currency GetAmount(ResData reward) =>
        GameManager.Kind.TaskBonus is not 0 and var bonus ? reward.GetCurrency() * ((bonus + 100) / 100f) : reward.GetCurrency();
}
