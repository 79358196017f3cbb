namespace Game;

/// <summary>The trophies that a place in the ranking of an event earns, and how often the player has won each.</summary>
public static class HonorManager
{
    /// <summary>All that the player has.</summary>
    public static IEnumerable<HonorData> Won => G.dc.gd.honors.Where(IsHonorUnlock);

    public static HonorData? GetHonorData(int id) => Array.Find(G.dc.gd.honors, honor => honor.id == id);
    public static int GetHonorUnlockCount(int id) => Stage.Current.Saves.Get(G.HONOR_UNLOCK + id, 0);
    public static bool IsHonorUnlock(HonorData honor) => GetHonorUnlockCount(honor.id) > 0;

    /// <summary>Counts a trophy that has been won, for the first time or once more. A red dot leads from the first of all to the player's card.</summary>
    public static void SetHonorUnlock(int id)
    {
        Stage.Current.Saves.Set(G.HONOR_UNLOCK + id, GetHonorUnlockCount(id) + 1);
        if (!Stage.Current.Saves.Has(Keys.FirstHonour.Name)) Keys.FirstHonour.Value = 1;
    }
}
