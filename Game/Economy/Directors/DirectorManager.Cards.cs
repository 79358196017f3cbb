namespace Game;

// Cards of directors come by chance: out of chests, and as rewards.
public sealed partial class DirectorManager
{
    private const int FirstWorld = 1;

    /// <summary>Draws cards of one quality, each of them of any director, and gives them.</summary>
    public void GetRewardDirector(ResourcesType type, int number)
    {
        var candidates = GetGainNormalDirector(type == ResourcesType.EpicDirector ? DirectorQuality.Epic : DirectorQuality.Rare);
        if (candidates.Count == 0)
        {
            Stage.Log.Error($"No director has cards for {type}.");
            return;
        }
        for (int i = 0; i < number; i++) AddDirectorCards(GetRewardDirectorId(candidates), 1, "ChestReward");
    }

    /// <summary>Whose cards can be drawn: the directors of all worlds the player has seen, or those of this one before any of them is known.</summary>
    public List<int> GetGainNormalDirector(DirectorQuality quality)
    {
        var known = G.dc.gd.DirectorSceneSettings.Where(setting => IsVisited(setting.sceneId)).SelectMany(setting => setting.directorIds).Distinct()
            .Select(GetDiretor).OfType<Director>().Where(director => director.directorData.quality == quality).ToList();
        var drawn = known.FindAll(director => director.IsCanGain());
        if (drawn.Count == 0) drawn = known.FindAll(director => director.directorData.ChestCanOpen_NoUnlock);
        return drawn.ConvertAll(director => director.directorData.id);
    }

    /// <summary>One of them by chance.</summary>
    public int GetRewardDirectorId(List<int> cardlist) => cardlist[Stage.Random.Next(cardlist.Count)];

    private static bool IsVisited(int world) =>
        world is FirstWorld or AllWorlds || world == GameManager.Instance.WorldId || PlayerPrefsDictionary.GetInt(G.WORLD_SKIP_UNLOCK + world, 0) > 0;
}
