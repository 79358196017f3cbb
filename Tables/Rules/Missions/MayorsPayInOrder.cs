namespace Tables.Missions;

/// <summary>Every home world has a mayor who can talk and steps that rise: one that asks for less than the last would be there at once.</summary>
public sealed class MayorsPayInOrder : TableRule
{
    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, table) in tables.Get<MunicipalConfig>())
        {
            foreach (var mayor in table.municipalConfig.Where(mayor => mayor.talls.Length < 2))
                yield return $"{name}: the mayor of world {mayor.id} has too little to say.";
            foreach (var group in table.municipalMissionGroup.Where(group => group.missions is []
                || !Rises(group.missions.Select(step => step.conditionValue).Prepend(0))))
                yield return $"{name}: the steps of world {group.id} do not rise.";
        }
    }
}
