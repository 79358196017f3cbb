namespace Game;

/// <summary>
/// Lies on what the player is sent to, and has the hand point there as long as he is. It is the hand of the lessons, above everything: one of its own would lie
/// below the rows that follow.
/// </summary>
public sealed class Pointed : Widget
{
    private readonly Func<bool> isSent;

    public Pointed(Func<bool> isSent)
    {
        this.isSent = isSent;
        Place = Fill();
        IsGhost = Floats = true;
    }

    private static GuideMaskController Hand => GuideMaskController.Instance;

    protected override void OnEnable() => Run(Point());

    private async Routine Point()
    {
        while (true)
        {
            await Until(isSent);
            Hand.Point(this);
            try
            {
                await Until(() => !isSent());
            }
            finally
            {
                if (Hand.Target == this) Hand.EndGuide();
            }
        }
    }
}
