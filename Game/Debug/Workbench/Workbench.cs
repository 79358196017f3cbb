namespace Game;

/// <summary>
/// What is on the developer's workbench. A feature brings its own drawer in a file of its own; a new command is a line there. Commands use the operations of the
/// game itself, so what they grant is saved, told and shown like anything else.
/// </summary>
public static partial class Workbench
{
    public static (string Name, Drawer[] Drawers)[] Pages =>
    [
        ("Goods", [Money, StarsAndChips, Chests, Fair]),
        ("Game", [Lessons, Days, Seasons, Calendar, Worlds, People, Levels, Album, Cameras]),
        ("Show", [Measured, Signs, Scenery]),
        ("Reset", [Resets, Reports, Groups]),
    ];

    private static UpgradeManager House => UpgradeManager.Instance;
    private static bool IsAtHome => !GameManager.Kind.IsEvent;

    private static Command Give(ResourcesType type, string amount, string label) =>
        new(label, () => GameManager.Instance.AddResource(type, new Currency(amount, "/"), "GM"));

    private static Command[] Give(ResourcesType type, string name, params int[] amounts) =>
        [.. amounts.Select(amount => Give(type, $"{amount}/1", $"{name} +{amount}"))];
}
