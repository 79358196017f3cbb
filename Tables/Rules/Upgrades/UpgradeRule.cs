namespace Tables.Upgrades;

/// <summary>A demand on what can be bought in a world. The breaking of most of them would keep the world from starting.</summary>
public abstract class UpgradeRule : TableRule
{
    public sealed override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<SceneUpgradeData>() from sentence in FindBreaks(table.Table) select $"{table.Name}: {sentence}";

    protected abstract IEnumerable<string> FindBreaks(SceneUpgradeData table);
}
