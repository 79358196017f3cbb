namespace Game;

/// <summary>The directors of the world and the sum of what they do.</summary>
public sealed partial class DirectorManager : SingleInstance<DirectorManager>
{
    private const string Path = "GameData/manager_data";
    private const int LastWorld = 10, AllWorlds = -1;

    private readonly Dictionary<int, DirectorData> rows = [];
    private readonly Dictionary<int, Director> directorDict = [];
    private readonly List<Director> active = [];

    // By building, type of unit or unit: whom its income and times ask.
    private readonly Dictionary<int, List<Director>> dicEffectDirectors = [];

    public bool IsInit { get; private set; }

    /// <summary>Reads who there is, and who of them works in this world.</summary>
    public void InitValue()
    {
        foreach (var row in DataManager.ReadObject<DirectorJsonData>(Path).directorDatas) rows[row.id] = row;
        int world = GameManager.Instance.WorldId;
        foreach (var setting in G.dc.gd.DirectorSceneSettings.Where(setting => setting.sceneId is AllWorlds or (>= 1 and <= LastWorld)))
        foreach (int id in setting.directorIds)
        {
            if (!rows.TryGetValue(id, out var row) || (row.ABShowString.Length > 0 && AbTest.IsDefaultOrATest(row.ABShowString))) continue;
            if (!directorDict.TryGetValue(id, out var director)) directorDict[id] = director = new Director(row);
            if (setting.sceneId == world || setting.sceneId == AllWorlds) active.Add(director);
            if (setting.sceneId != world) continue;
            foreach (int unit in row.EffectUnitId.SelectMany(BuildUnitId.GetUnitList)) Helpers(unit).Add(director);
        }
        IsInit = true;
        ReviewUnlocks();
        Hear<StarLevelReached>(_ => ReviewUnlocks());
        Hear<BuildingOpened>(_ => ReviewUnlocks());
    }

    /// <summary>The director of that number, or how he would be where this world does not have him.</summary>
    public Director? GetDiretor(int id) => directorDict.GetValueOrDefault(id) ?? (rows.TryGetValue(id, out var row) ? new Director(row) : null);

    public int GetDiretorLevel(int id) => directorDict.GetValueOrDefault(id)?.level ?? Director.GetAnyLevel(id);

    /// <summary>The key of his name.</summary>
    public string GetDirectorName(int id) => rows.GetValueOrDefault(id)?.NamdLanguageId ?? "";

    public List<Director> GetDirectorsByBuilding(int buildingId) =>
        [.. active.Where(director => director.IsShow && director.directorData.OnBuildId == buildingId).OrderBy(director => director.directorData.order)];

    /// <summary>Whom the list shows: those whose building is open, and last those of none.</summary>
    public List<Director> GetShownDirectors() =>
        [.. active.Where(director => director.IsShow && director.IsBuildingOpen()).OrderBy(director => director.directorData.OnBuildId == -1)
            .ThenBy(director => director.directorData.OnBuildId).ThenBy(director => director.directorData.order)];

    /// <summary>The sum of one effect, as a fraction; for the time away in minutes, for stamina in points.</summary>
    public float GetDirectorEffect(DirectorEffectType type)
    {
        float sum = 0;
        foreach (var director in active) sum += director.GetEffectValue(type);
        return sum;
    }

    /// <summary>What directors do for one unit.</summary>
    public float GetDirectorEffect(int unitId)
    {
        float sum = 0;
        if (dicEffectDirectors.TryGetValue(unitId, out var helpers))
            foreach (var director in helpers) sum += director.GetEffectValue(DirectorEffectType.Normal);
        return sum;
    }

    /// <summary>What each director adds to a unit, one by one.</summary>
    public List<(int id, float value)> GetDirectorEffectList(int unitId) => List(dicEffectDirectors.GetValueOrDefault(unitId, []), DirectorEffectType.Normal);

    public List<(int id, float value)> GetDirectorEffectList(DirectorEffectType type) => List(active, type);

    /// <summary>Gives cards of a director.</summary>
    public void AddDirectorCards(int id, int count) => GetDiretor(id)?.AddExp(count);

    /// <summary>Hires or raises him, if that can be paid.</summary>
    public bool DirectorUpgrade(int id)
    {
        if (directorDict.GetValueOrDefault(id) is not { } director || !director.IsCanUpGrade()) return false;
        Change(director.Upgrade);
        return true;
    }

    /// <summary>Raises a director as a gift: it takes neither cards nor coins.</summary>
    public bool DirectorUpgradeFree(int id)
    {
        if (directorDict.GetValueOrDefault(id) is not { } director) return false;
        Change(director.UpgradeFree);
        return true;
    }

    /// <summary>Lets those come into view who are due. What was bought or won hires them at once.</summary>
    public void ReviewUnlocks()
    {
        if (!IsInit) return;
        foreach (var director in directorDict.Values) director.ReviewUnlock();
        GameManager.Instance.IncomeCallback.Send();
    }

    private static List<(int id, float value)> List(List<Director> directors, DirectorEffectType type) =>
        [.. directors.Where(director => director.IsUnlock() && director.directorData.effect.Contains(type))
            .Select(director => (director.directorData.id, director.GetEffectValue(type)))];

    private static void Change(Action change)
    {
        AudioManager.Instance.Star();
        change();
        BuildManager.Instance.UpdateAllBuildingTime();
        GameManager.Instance.IncomeCallback.Send();
    }

    private List<Director> Helpers(int unit) => dicEffectDirectors.TryGetValue(unit, out var helpers) ? helpers : dicEffectDirectors[unit] = [];
}
