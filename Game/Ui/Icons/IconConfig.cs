namespace Game;

/// <summary>
/// Says how large icons are, and which drawing stands for a resource or any other key, also for larger amounts of it.
/// A key that has a drawing of its own name needs no row.
/// </summary>
public sealed class IconConfig
{
    public const string Single = "Single", Multiple = "Multiple";

    public List<IconSize> sizes = [];
    public List<IconInfo> icons = [], multipleIcons = [];

    private readonly Dictionary<(string Key, string Style), IconInfo?> found = []; // pictures ask for theirs all the time

    /// <summary>Puts in what a world shows differently.</summary>
    public void SetSceneConfig(IconConfig sceneConfig)
    {
        Merge(sizes, sceneConfig.sizes, static size => size.iconSize);
        Merge(icons, sceneConfig.icons, static icon => icon.key);
        Merge(multipleIcons, sceneConfig.multipleIcons, static icon => icon.key);
        found.Clear();
    }

    public IconInfo? GetIconInfo(string key, string iconStype)
    {
        if (!found.TryGetValue((key, iconStype), out var info)) found[(key, iconStype)] = info = Look(key, iconStype);
        return info;
    }

    public bool IsHasIcon(string key) => GetOnceInfo(key) is not null;
    public IconInfo? GetOnceInfo(string key) => GetIconInfo(key, Single) ?? GetIconInfo(key, Multiple);

    /// <summary>The size of that name; the first one serves for names that are not listed.</summary>
    public IconSize GetIconSize(string iconSize) => sizes.Find(size => size.iconSize == iconSize) ?? sizes[0];

    private IconInfo? Look(string key, string style)
    {
        if (Of(style).FindLast(icon => icon.key == key) is { } row) return row;
        return style == Single && Icons.Find(key) is not null ? new IconInfo { key = key, name = key } : null;
    }

    private List<IconInfo> Of(string style) => style switch
    {
        Single => icons,
        Multiple => multipleIcons,
        _ => [],
    };

    private static void Merge<T>(List<T> rows, List<T> changed, Func<T, string> key)
    {
        foreach (var row in changed)
        {
            int index = rows.FindIndex(known => key(known) == key(row));
            if (index < 0) rows.Add(row);
            else rows[index] = row;
        }
    }
}

/// <summary>How large an icon is in one kind of place.</summary>
public sealed class IconSize
{
    public string iconSize = "";
    public float width = 32, height = 32;
}

/// <summary>The drawing of one key.</summary>
public sealed class IconInfo
{
    public string key = "", name = "";

    /// <summary>Other drawings for larger amounts, ascending.</summary>
    public List<IconStage> stages = [];

    public string NameFor(int count)
    {
        int i = count < 1 ? -1 : stages.Count - 1;
        while (i >= 0 && stages[i].edge > count) i--;
        return i < 0 ? name : stages[i].name;
    }
}

/// <summary>The smallest amount for which a drawing serves.</summary>
public sealed class IconStage
{
    public int edge;
    public string name = "";
}
