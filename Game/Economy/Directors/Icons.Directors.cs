namespace Game;

// A director who can be won is shown as she is.
public static partial class Icons
{
    private static partial Picture? FindPerson(ResourcesType type) =>
        type == ResourcesType.RouletteDirector ? DirectorLooks.Of(DirectorIds.Felicitas).Portrait : null;
}
