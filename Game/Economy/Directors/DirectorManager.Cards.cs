namespace Game;

// Cards of directors come by chance: out of chests, and as rewards.
public sealed partial class DirectorManager
{
    private const int Weight = 5, MoreWeightOfNew = 5;

    /// <summary>Draws cards of one quality, each of them of any director, gives them and lets them be admired.</summary>
    public void GetRewardDirector(ResourcesType type, int number)
    {
        var candidates = GetGainNormalDirector(type == ResourcesType.EpicDirector ? DirectorQuality.Epic : DirectorQuality.Rare);
        if (candidates.Count == 0)
        {
            Stage.Log.Error($"No director has cards for {type}.");
            return;
        }
        var drawn = new List<int>();
        while (drawn.Count < number) drawn.Add(GetRewardDirectorId(candidates, drawn));
        var surprise = new Surprise(Chest: null, GiveCards(drawn), []);
        UIManager.Reveal<ChestPanel>(panel => panel.Surprise = surprise);
    }

    /// <summary>The great prize of the wheel comes in person, and begins at once.</summary>
    public void WelcomeFromWheel()
    {
        Keys.HasRouletteDirector.Value = true;
        ReviewUnlocks();
        var surprise = new Surprise(Chest: null, [(DirectorIds.Felicitas, Cards: 0, IsNew: true)], []);
        UIManager.Reveal<ChestPanel>(panel => panel.Surprise = surprise);
    }

    /// <summary>Gives cards, a number of a director for each, and tells how many everybody got and who had never been seen before.</summary>
    public List<(int Id, int Cards, bool IsNew)> GiveCards(List<int> cards)
    {
        var given = cards.CountBy(id => id).Select(count => (count.Key, count.Value, GetDiretor(count.Key) is { level: 0, exp: 0 })).ToList();
        foreach (var (id, count, _) in given) AddDirectorCards(id, count);
        return given;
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

    /// <summary>One of them by chance. A new one is more likely, until he is among the <paramref name="drawn"/>.</summary>
    public int GetRewardDirectorId(List<int> cardlist, List<int>? drawn = null) =>
        Stage.Random.Draw(cardlist, id => GetDiretor(id)?.IsNew() == true && drawn?.Contains(id) != true ? Weight + MoreWeightOfNew : Weight);

    private static bool IsVisited(int world) =>
        world is Worlds.Snow or AllWorlds || world == GameManager.Instance.WorldId || Worlds.HasBeenIn(world)
        || PlayerPrefsDictionary.GetInt(G.WORLD_SKIP_UNLOCK + world, 0) > 0;
}
