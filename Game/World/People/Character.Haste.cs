namespace Game;

// Patience that ends, and the hurry a tap puts people in.
public partial class Character
{
    private static readonly Vector3 TapSize = new(0.8f, 1.7f, 0.8f);

    private readonly Node tapBox;
    private Sign? handGuide;
    private Wait? patience;
    private double waitsSince, hurriesUntil;

    /// <summary>Seconds since this person began to wait.</summary>
    public float NowWaitTime => patience is { IsOver: false } ? (float)(Stage.Clock.World.Now - waitsSince) : 0;

    /// <summary>A tap has put this person in a hurry.</summary>
    public bool isAddSpeed => addSpeedTimer > 0;

    /// <summary>Seconds for which that lasts.</summary>
    public float addSpeedTimer => MathF.Max(0, (float)(hurriesUntil - Stage.Clock.World.Now));

    /// <summary>Over after <paramref name="maxTime"/> seconds, unless the wait ends before or begins anew.</summary>
    public Wait StartToAddWaitTime(float maxTime)
    {
        EndToAddWaitTime();
        waitsSince = Stage.Clock.World.Now;
        return patience = Run(Endure(maxTime));
    }

    /// <summary>Stops the patience. A routine that awaits its end ends too.</summary>
    public void EndToAddWaitTime() => patience?.Stop();

    /// <summary>Whether taps find this person.</summary>
    public void OpenCollider(bool open) => tapBox.Active = open;

    /// <summary>Whether a tap means this person: guests and nuns of the house hurry, all others have a pace of their own.</summary>
    public bool IsCanClickAddSpeed() => Type is CharacterType.Civilian or CharacterType.VIP or CharacterType.Nun or CharacterType.VIPNun
        && figure.Motion.Name is "Walk" or "DressShiverWalk";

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

    public void AddSpeedByClick(float offsetDuration = 0)
    {
        if (!isAddSpeed) EffectManager.Instance.GetRecycleSmoke(Position);
        hurriesUntil = Stage.Clock.World.Now + (offsetDuration == 0 ? G.dc.gd.baseData.clickAddSpeedDuration : offsetDuration);
    }

    /// <summary>Invites the player to tap this person.</summary>
    public void ShowClickHandGuide()
    {
        if (handGuide is null) Node.Add(handGuide = new Sign { At = 2.2f * Vector3.UnitY, Children = [new Image(Icons.Hand) { OwnSize = new(90, 90) }] });
        handGuide.Active = true;
    }

    public void HideClickHandGuide() => handGuide?.Active = false;

    private async Routine Endure(float seconds) => await Seconds(seconds);
}
