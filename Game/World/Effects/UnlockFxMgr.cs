namespace Game;

/// <summary>The building sites of a world: what is to be seen where a building is being unlocked or, in an event, enlarged.</summary>
public sealed class UnlockFxMgr : SingleInstance<UnlockFxMgr>
{
    private readonly Dictionary<int, UnlockingFx> sites = [];

    /// <summary>One for each building, hidden until it is needed.</summary>
    public IReadOnlyList<UnlockingFx> DataList
    {
        get => [.. sites.Values];
        init
        {
            foreach (var site in value.Where(site => sites.TryAdd(site.Id, site))) Node.Add(site);
        }
    }

    /// <summary>Gives the place of the site, where its clock is to be shown, or none when the building has no site.</summary>
    public Vector3? ShowUnlockFx(int id) => Show(id)?.Position;

    /// <summary>Shows the effect of an event, where a site looks different when the building only grows.</summary>
    public Vector3? ShowUnlockUpgardeFx(int id, bool isUnlocked)
    {
        if (Show(id) is not { } site) return null;
        site.IsUnlock = isUnlocked;
        return site.Position;
    }

    public void EndUnlockFx(int id)
    {
        if (sites.TryGetValue(id, out var site)) site.Active = false;
    }

    private UnlockingFx? Show(int id)
    {
        if (!sites.TryGetValue(id, out var site))
        {
            Stage.Log.Error($"Building {id} has no building site.");
            return null;
        }
        site.Active = true;
        return site;
    }
}
