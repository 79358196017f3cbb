namespace Tables.Upgrades;

/// <summary>Something that has to be true of what can be bought in a world. Where it is not, the world mostly could not even start.</summary>
public abstract class UpgradeRule : TableRule
{
    public sealed override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<SceneUpgradeData>() from sentence in FindBreaks(table.Table) select $"{table.Name}: {sentence}";

    protected abstract IEnumerable<string> FindBreaks(SceneUpgradeData table);
}
