namespace Game;

/// <summary>
/// What is on the developer's workbench. A feature brings its own drawer in a file of its own; a new command is a line there. Commands use the operations of
/// the game itself, so what they grant is saved, told and shown like anything else.
/// </summary>
public static partial class Workbench
{
    public static (string Name, Drawer[] Drawers)[] Pages =>
    [
        ("Goods", [Money, StarsAndChips, Chests, Fair]),
        ("Game", [Worlds, Calendar, Days, Levels, People, Lessons, Cameras, Album, Seasons]),
        ("Show", [Measured, Signs, Scenery]),
        ("Reset", [Resets, Reports, Groups]),
    ];

    /// <summary>The command with that label, or one that begins like it: many end with a level.</summary>
    public static Command? Find(string label)
    {
        var commands = Pages.SelectMany(static page => page.Drawers).SelectMany(static drawer => drawer.Commands).ToArray();
        return Array.Find(commands, command => command.Label() == label)
            ?? Array.Find(commands, command => command.Label().StartsWith(label, StringComparison.Ordinal));
    }

    private static IEconomy Economy => GameManager.Economy;
    private static bool IsAtHome => !GameManager.Kind.IsEvent;

    private static Command Give(ResourcesType type, string amount, string label) =>
        new(label, () => Wallet.Add(type, new Currency(amount, "/"), "GM"));

    private static Command[] Give(ResourcesType type, string name, params int[] amounts) =>
        [.. amounts.Select(amount => Give(type, $"{amount}/1", $"{name} +{amount}"))];
}
