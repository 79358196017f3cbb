namespace Game;

/// <summary>Tells over a desk at which a family waits in vain where the nuns are: asleep, or all of them at work.</summary>
public sealed class EmptyDeskSign : Sign
{
    private const float Patience = 3;

    private readonly Image nun;
    private double emptySince;

    public EmptyDeskSign()
    {
        Active = false;
        Children = [new Image(Skins.Bubble) { OwnSize = new(104, 104), Children = [nun = new Image(Icons.SleepingNun) { Place = Fill(14) }] }];
    }

    /// <summary>To be told now and then whether somebody waits and nobody comes.</summary>
    public void Watch(bool isForsaken)
    {
        double now = Stage.Clock.World.Now;
        if (!isForsaken) emptySince = now;
        Active = now - emptySince > Patience;
        if (Active) nun.Picture = CharacterManager.Instance.nun.Any(sister => sister.isSleep) ? Icons.SleepingNun : Icons.ReceptionNumsNumber;
    }
}
