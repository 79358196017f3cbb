namespace Game;

/// <summary>Opens chests. There is nothing in them yet.</summary>
public sealed class ChestManager : SingleInstance<ChestManager>
{
    public void OpenChest(ResourcesType resourcesType, string channel, int number) { }
}
