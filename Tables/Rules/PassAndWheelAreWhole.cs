namespace Tables;

/// <summary>Every level of the pass leads to the next one. The window of fortune has eight panes and can always be turned.</summary>
public sealed class PassAndWheelAreWhole : TableRule
{
    private const int Panes = 8;

    public override IEnumerable<string> FindBreaks(TableSet tables)
    {
        foreach (var (name, table) in tables.Get<BPData>())
            foreach (var (i, row) in table.dataModules.SelectMany(module => module.bPLevels).Index())
                if (row.level != i + 1 || row.lvEx <= 0) yield return $"{name}: level {row.level} stands in the wrong place or leads nowhere.";
        foreach (var (name, table) in tables.Get<RouletteJsonData>())
        {
            foreach (var wheel in table.rouletteDatas)
            {
                if (wheel.Rewards.Length != Panes || wheel.Magnification[0] != 1)
                    yield return $"{name}: wheel {wheel.Id} does not have {Panes} panes, or no turn for one chip.";
                if (!Array.Exists(wheel.Rewards, pane => pane is { BanRound: 0, RewardWeight: > 0 }))
                    yield return $"{name}: on wheel {wheel.Id} nothing may come.";
            }
            if (!Rises(table.NormalRouletteAccumulates.Select(step => step.Number))) yield return $"{name}: the ladder does not rise.";
            foreach (var row in table.NormalRoulette.WeeklyMissions)
                if (row.Add_EXP.Length != row.MissionNumber.Length) yield return $"{name}: weekly tasks {row.Id} do not say what each is worth.";
        }
    }
}
