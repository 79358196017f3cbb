namespace Game;

// A director who can be won is shown as she is, and so is the balloon that rises with the player's points.
public static partial class Icons
{
    private static partial Picture? FindModel(ResourcesType type) => type switch
    {
        ResourcesType.RouletteDirector => DirectorLooks.Of(DirectorIds.Felicitas).Portrait,
        ResourcesType.AromaValue => Balloon,
        _ => null,
    };
}
