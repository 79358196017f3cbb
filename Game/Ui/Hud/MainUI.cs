namespace Game;

/// <summary>
/// What always lies over the world: the counters and the way into every feature. Its elements have names, by which features find and change them.
/// </summary>
public abstract partial class MainUI : PanelBase
{
    private readonly Dictionary<string, MainUITag> uITags = [];

    /// <summary>The element of that name, or null when this HUD has none.</summary>
    public MainUITag? GetTag(string name)
    {
        if (uITags.Count == 0)
            foreach (var tag in Node.FindAll<MainUITag>()) uITags.TryAdd(tag.Node.Name, tag);
        return uITags.GetValueOrDefault(name);
    }

    public void SetText(string name, string text) => GetTag(name)?.ChangeText(text);
    public void SetImage(string name, Picture picture) => GetTag(name)?.ChangeImage(picture);
    public void SetButton(string name, Action call) => GetTag(name)?.SetButton(call);

    public override void ShowPanel() => Active = true;
}
