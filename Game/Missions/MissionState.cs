namespace Game;

/// <summary>How far a task has come.</summary>
public enum MissionState
{
    NotUnLock,
    NotAccept,
    HasAccepedButNoFinish,
    HasFinishedButNoGetRewards,
    HasGotRewards,
}
