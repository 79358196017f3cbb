namespace Game;

// Where directors are to be met: on the home screen, and in the buildings they lead.
public sealed partial class DirectorManager
{
    private readonly Dictionary<int, DirectorRounds> rounds = [];

    /// <summary>The home screen tells how many can be hired or raised.</summary>
    public void InitPanel() =>
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.DirectorUpgrade, () => directorDict.Values.Count(director => director.IsCanUpGrade()));

    /// <summary>Brings all who have been hired, and from now on every new one. Those of other worlds come too if their building stands here.</summary>
    public void InitModel()
    {
        foreach (var director in directorDict.Values.Where(director => director.IsUnlock())) Bring(director.directorData);
        Hear<DirectorRaised>(news =>
        {
            if (news.Level == 1) Bring(rows[news.Director]);
        });
    }

    private void Bring(DirectorData row)
    {
        if (!rounds.TryGetValue(row.OnBuildId, out var place) && FindRounds(row.OnBuildId) is { } found) rounds[row.OnBuildId] = place = found;
        if (place is not null) CharacterManager.Instance.Node.Add(new DirectorAI(row.id, place));
    }

    private static DirectorRounds? FindRounds(int building)
    {
        if (building == -1) return new DirectorRounds(HomeWorld.Square, () => true);
        return BuildManager.Instance.GetBuild(building) is { } house ? new DirectorRounds(house.Position, house.IsUnlock) : null;
    }
}
