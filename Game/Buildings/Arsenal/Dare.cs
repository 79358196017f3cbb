namespace Game;

/// <summary>
/// Something that soldiers try on their way out of the arsenal, one at a time: each stands at <paramref name="place"/> and
/// does so many <paramref name="rounds"/> of <paramref name="motion"/>.
/// </summary>
public abstract class Dare(Node place, string motion, int rounds) : Component
{
    private Figure? hero;

    /// <summary>Nobody is at it or on his way there.</summary>
    public bool IsFree => hero is null;

    /// <summary>Only for those who have bought a sword.</summary>
    public virtual bool NeedsSword => false;

    /// <summary>What a soldier thinks of it afterwards.</summary>
    protected abstract EmojiType Verdict { get; }

    /// <summary>How far he is in his motion, from 0 to 1; 0 while there is nobody.</summary>
    protected float Share => hero is { Asked.Name: var name } && name == motion ? 1 - hero.Left / hero.Motion.Seconds : 0;

    public async Routine Try(Character soldier)
    {
        hero = soldier.Node.Find<Figure>();
        try
        {
            await soldier.LineMove(place.Position);
            soldier.Stand(place.Position, place.Forward);
            soldier.PlayAnimationNow(motion);
            await Seconds(rounds * Motions.Find(motion).Seconds);
            soldier.ShowEmoji(Verdict);
        }
        finally
        {
            hero = null;
        }
    }

    protected override void OnCreate() => Node.Add(place);
}
