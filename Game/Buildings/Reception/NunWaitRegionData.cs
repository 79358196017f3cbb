namespace Game;

/// <summary>A place where a nun chats while there is no work. Its node tells which way she looks.</summary>
public sealed class NunWaitRegionData : Component
{
    private const float TurnSeconds = 0.5f;

    private static readonly string[] AnimationNameList = ["Talk1", "Talk2", "Talk3", "Rapping"];

    /// <summary>Nobody else comes here now.</summary>
    public bool IsHaveOne { get; private set; }

    /// <summary>A nun comes here. The place is hers for so long, even when she is called away.</summary>
    public void GoPos(Character nun, float seconds)
    {
        Run(Hold(seconds));
        Run(Chat(nun));
    }

    private async Routine Hold(float seconds)
    {
        IsHaveOne = true;
        await Seconds(seconds);
        IsHaveOne = false;
    }

    private async Routine Chat(Character nun)
    {
        await nun.NavMove(Position);
        await nun.TurnTo(Node.Forward, TurnSeconds);
        nun.PlayAnimation(AnimationNameList[Stage.Random.Next(AnimationNameList.Length)]);
    }
}
