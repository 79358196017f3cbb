using System.Text.Json.Serialization;

namespace Game;

/// <summary>How far a task has come.</summary>
public enum MissionState
{
    NotUnLock,
    NotAccept,

    /// <summary>The player works on it.</summary>
    HasAccepedButNoFinish,

    /// <summary>The task is done, and its reward waits.</summary>
    HasFinishedButNoGetRewards,
    HasGotRewards,
}

/// <summary>A task or a milestone: what it asks for, what it pays, and how far the player has come with it.</summary>
public sealed class Mission
{
    [RowKey] public int id;

    /// <summary>Lower ones come first.</summary>
    public int priority;

    /// <summary>The task whose reward has to be taken before; 0 or -1 where there is none.</summary>
    public int PreconditionId;

    [LanguageKey] public string desc = "";
    [JsonPropertyName("conditionTypeStr")] public MissionConditionType conditionType;

    /// <summary>How much of it, as "12" or "1.5/K".</summary>
    public string conditionValue = "1";

    /// <summary>The building, unit or other thing it is about, if any.</summary>
    public string dataId = "";

    [JsonPropertyName("resourcesData")] public ResData Reward = new();
    public string icon = "";

    private Currency? target;

    [JsonIgnore] public MissionState missionState { get; private set; }
    [JsonIgnore] public Currency Reached { get; private set; }

    /// <summary>How much of it was made in a minute when the task was taken on; what it asks for is so many minutes of that.</summary>
    [JsonIgnore] public Currency? BaseIncome { get; set => (field, target) = (value, null); }

    /// <summary>The thing it is about as a number, or <see cref="MissionManager.Anything"/>.</summary>
    [JsonIgnore] public int DataId => int.TryParse(dataId, out int number) ? number : MissionManager.Anything;

    [JsonIgnore]
    public Currency Target => target ??= BaseIncome is { } income ? income * new Currency(conditionValue).GetValueInt() : new Currency(conditionValue);

    [JsonIgnore] public bool IsOpen => missionState < MissionState.HasFinishedButNoGetRewards;
    [JsonIgnore] public bool IsReady => missionState == MissionState.HasFinishedButNoGetRewards;
    [JsonIgnore] public bool IsClaimed => missionState == MissionState.HasGotRewards;

    /// <summary>From 0 to 1.</summary>
    [JsonIgnore] public float Share => !IsOpen ? 1 : conditionType.IsProgressType ? Math.Min(Currency.GetRatio(Reached, Target, accuracy: 3), 1) : 0;

    /// <summary>How much there is of how much.</summary>
    public Phrase GetProgressText()
    {
        if (conditionType.IsProgressType) return $"{Reached:K} / {Target:K}"; // a choice between this and a string would make a string of it
        return IsOpen ? "0 / 1" : "1 / 1";
    }

    /// <summary>The player begins to work on it.</summary>
    public void Accept()
    {
        if (missionState < MissionState.HasAccepedButNoFinish) missionState = MissionState.HasAccepedButNoFinish;
    }

    /// <summary>Notes how far he has come. What has once been done stays so.</summary>
    public void Reach(Currency amount)
    {
        if (!IsOpen) return;
        Reached = amount;
        if (amount < Target) return;
        Reached = Target;
        missionState = MissionState.HasFinishedButNoGetRewards;
    }

    /// <summary>Notes that the reward has been taken.</summary>
    public void FinishComplete() => missionState = MissionState.HasGotRewards;
}
