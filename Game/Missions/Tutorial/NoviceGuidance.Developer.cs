namespace Game;

// Lessons that end at once, reached only from the developer's workbench.
public sealed partial class NoviceGuidance
{
    public void GMSkipGuide()
    {
        BreakOff();
        if (!isFinishGuide) EndFirst();
    }

    /// <summary>Ends all lessons, those that are still to come, too.</summary>
    public void GMSkipAllGuide()
    {
        GMSkipGuide();
        foreach (int world in (int[])[Worlds.Snow, Worlds.Bright, Worlds.Ember]) Keys.KnowsWorld(world).Value = true;
        Keys.KnowsChests.Value = Keys.KnowsFair.Value = DoubleIncome.HadGift.Value = true;
    }
}
