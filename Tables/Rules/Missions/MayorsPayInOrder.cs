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
            foreach (var group in table.municipalMissionGroup.Where(group => !Rises(group)))
                yield return $"{name}: the steps of world {group.id} do not rise.";
        }
    }

    private static bool Rises(MunicipalMissionGroup group)
    {
        int last = 0;
        return group.missions.Length > 0 && group.missions.All(step => step.conditionValue > last && (last = step.conditionValue) > 0);
    }
}
