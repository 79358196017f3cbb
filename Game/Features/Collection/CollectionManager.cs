namespace Game;

/// <summary>The handbook of things and guests. As long as it is empty, there is nothing to unlock in it.</summary>
public sealed class CollectionManager : SingleInstance<CollectionManager>
{
    /// <summary>The table it is read from.</summary>
    public string dataPath { get; set; } = "GameData/collection_data";

    public void JudgeShowDriveAwayMice() { }
    public void CheckSingleBuideStatus(string unlockType, int unlockLevel) { }
    public void CheckSingleTipClickStatus() { }
    public void CheckSingleNewCivilianClickStatus() { }
    public void CheckSingleDriveOutRatStatus() { }

    /// <summary>Whether the entry is new.</summary>
    public bool NewUnlock(string type, int id) => false;
}
