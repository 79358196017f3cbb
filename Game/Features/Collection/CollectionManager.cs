namespace Game;

/// <summary>The handbook of things and guests. It is empty, so nothing in it is ever unlocked.</summary>
public sealed class CollectionManager : SingleInstance<CollectionManager>
{
    /// <summary>The table it is read from.</summary>
    public string dataPath { get; set; } = "GameData/collection_data";

}
