namespace Game;

/// <summary>Shows the icon of a resource or of any other key of the table of icons, in one of its sizes.</summary>
public sealed class BrixImage : Image
{
    private int showCount;

    public BrixImage(string iconSize = "ResBar") : base(null)
    {
        this.iconSize = iconSize;
        IsGhost = true;
    }

    public BrixImage(ResourcesType type, string iconSize = "ResBar") : this(iconSize) => ShowIcon(type);

    /// <summary>So much of a resource: a larger amount can have another picture.</summary>
    public BrixImage(ResData res) : this("Reward") => ShowIcon(res);

    public string iconSize { get; init; }
    public string iconStype { get; init; } = IconConfig.Single;
    public string iconKey { get; private set; } = "";

    public void ShowIcon(ResourcesType resType) => ShowIcon(resType.ToString());

    public void ShowIcon(ResourcesType resType, float value)
    {
        showCount = (int)value;
        ShowIcon(resType);
    }

    public void ShowIcon(ResData res)
    {
        if (res.eType != ResourcesType.Money) showCount = res.GetCurrency().GetValueInt();
        ShowIcon(res.eType);
    }

    /// <summary>Shows the icon of a key. One that is not listed leaves what was there.</summary>
    public void ShowIcon(string key)
    {
        iconKey = key;
        if (IconTable.Instance.Find(key, showCount, iconStype) is not { } icon) return;
        Picture = icon;
        SetIconSizeInWidth(IconTable.Instance.Config.GetIconSize(iconSize).width);
    }

    public void SetIconSizeInWidth(float maxWidth) => OwnSize = new(maxWidth);
}
