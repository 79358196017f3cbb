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
        int[] worlds = [Worlds.Snow, Worlds.Bright, Worlds.Ember];
        foreach (string known in (string[])["StartChestGuide ", "EventWorldEvent", .. worlds.Select(world => $"ClickWorldTipGuide_{world}")])
            PlayerPrefsDictionary.SetInt(known, 1);
        DoubleIncome.HadGift.Value = true;
    }
}
