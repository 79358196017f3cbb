namespace Tables;

/// <summary>Pews and tables end at four places, so a larger family would wait for ever.</summary>
public sealed class FamiliesFitTheirTables : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables) =>
        from table in tables.Get<GameData>()
        from row in table.Table.CivilianComeDatas
        where row.Number is < 1 or > 4 || row.Weight < 0
        select $"{table.Name}: no family can have {row.Number} members.";
}
