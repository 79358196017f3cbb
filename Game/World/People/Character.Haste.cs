namespace Game;

// Patience that ends, and the hurry a tap puts people in.
public partial class Character
{
    private const float ClickSpeed = 3, ClickSeconds = 3;

    private Wait? patience;
    private double waitsSince, hurriesUntil;

    /// <summary>Seconds since this person began to wait.</summary>
    public float NowWaitTime => patience is { IsOver: false } ? (float)(Stage.Clock.World.Now - waitsSince) : 0;

    /// <summary>A tap has put this person in a hurry.</summary>
    public bool isAddSpeed => addSpeedTimer > 0;

    /// <summary>Seconds for which that lasts.</summary>
    public float addSpeedTimer => MathF.Max(0, (float)(hurriesUntil - Stage.Clock.World.Now));

    /// <summary>Over after <paramref name="MaxTime"/> seconds, unless the wait ends before or begins anew.</summary>
    public Wait StartToAddWaitTime(float MaxTime)
    {
        EndToAddWaitTime();
        waitsSince = Stage.Clock.World.Now;
        return patience = Run(Endure(MaxTime));
    }

    /// <summary>Whoever awaited the end of the patience ends.</summary>
    public void EndToAddWaitTime() => patience?.Stop();

    public bool IsCanClickAddSpeed() => figure.Motion.Name is "Walk" or "DressShiverWalk";

    /// <summary>A tap: visitors hurry with their whole group, unless its leader does already, and a nun with those behind her.</summary>
    public void ClickAddSpeed()
    {
        if (isAddSpeed) return;
        if (Type is CharacterType.Nun or CharacterType.VIPNun)
        {
            foreach (var member in GetClistIncludeMyself()) member.AddSpeedByClick();
        }
        else if (Type is CharacterType.Civilian or CharacterType.VIP)
        {
            AddSpeedByClick();
            if (FollowCharacter.Exists()) FollowCharacter.ClickAddSpeed();
            else foreach (var follower in CList) follower.AddSpeedByClick();
        }
    }

    public void AddSpeedByClick(float offsetDuration = 0) => hurriesUntil = Stage.Clock.World.Now + (offsetDuration == 0 ? ClickSeconds : offsetDuration);

    private async Routine Endure(float seconds) => await Seconds(seconds);
}
