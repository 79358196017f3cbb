namespace Game;

public static partial class Workbench
{
    private static Drawer Seasons => new("Autumn and Christmas",
    [
        new("Begin the autumn", static () => Merging.OktoberfestData.GMOpen()), new("Begin Christmas", static () => Merging.ChristmasData.GMOpen()),
        new("End Christmas", static () => Merging.ChristmasData.GMTime()),
        .. ((int[])[1, 10, 100]).Select(count => new Command($"Mugs +{count}", () => Merging.OktoberfestData.GMAddLevel(count))),
    ]);

    private static CompositePairingMgr Merging => CompositePairingMgr.Instance;
}
