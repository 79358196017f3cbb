namespace Game;

/// <summary>The directors of an event. They come after its buildings, since each of them makes one more productive.</summary>
public sealed class EventDirectorMgr : SingleInstance<EventDirectorMgr>
{
    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<EventDirector> directors { get; private set; } = [];

    public override void Init()
    {
        var table = DataManager.ReadObject<EventDirectorAllData>($"ActivityData/{GameManager.Instance.WorldId}/manager_data");
        directors = [.. table.DirectorDatas.Select(row => new EventDirector(row, table.UpgradeDatas.First(levels => levels.Id == row.UpgradeId)))];
        foreach (var director in directors) EventUpgradeMgr.Instance.BuildingDic.GetValueOrDefault(director.BuildId)?.director = director;
    }

    public int GetDiretorLevel(int did) => directors.FirstOrDefault(director => director.Id == did)?.CurLevel ?? 0;
}
