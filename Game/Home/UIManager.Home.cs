namespace Game;

// The home screen is a panel too, which lies below all others.
public sealed partial class UIManager
{
    /// <summary>Everything that can open over a home screen.</summary>
    public static IEnumerable<Type> Panels => Types.Values.Where(static type => !type.IsSubclassOf(typeof(MainUI)));

    /// <summary>Shows the home screen, below all panels.</summary>
    public void ShowHome(MainUI home) => UIWindown.Instance.ShowBottom(home, home.ShowPanel, home.HidePanel);
}
