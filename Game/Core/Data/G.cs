namespace Game;

/// <summary>The way to what everybody needs: the wallet with the tables, and the names things are saved under.</summary>
public static partial class G
{
    public static DataCenter dc => DataCenter.Instance;

    public static ResourcesType GetEnumType(string resType) => resType.Length > 0 ? Enum.Parse<ResourcesType>(resType) : ResourcesType.None;
}
