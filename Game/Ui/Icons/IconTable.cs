namespace Game;

/// <summary>Keeps the icons of the world one is in, and finds drawings by key.</summary>
public sealed class IconTable : SingleInstance<IconTable>
{
    private const string Everywhere = "GameData/icons_config", InWorld = "GameData/icons_scene_";

    private IconConfig? config;
    private int world;

    public IconTable() => Node.Survives = true;

    public IconConfig Config
    {
        get
        {
            if (config is not null && world == G.dc.WorldId) return config;
            config = DataManager.ReadObject<IconConfig>(Everywhere);
            world = G.dc.WorldId;
            if (DataManager.Has(InWorld + world)) config.SetSceneConfig(DataManager.ReadObject<IconConfig>(InWorld + world));
            return config;
        }
    }

    /// <summary>The drawing of a key, or null, which is reported.</summary>
    public Icon? Find(string key, int count = 0, string style = IconConfig.Single)
    {
        var found = Config.GetIconInfo(key, style) is { } info ? Icons.Find(info.NameFor(count)) : null;
        if (found is null) Stage.Current.Report(new KeyNotFoundException($"{key} has no {style} icon."));
        return found;
    }
}
