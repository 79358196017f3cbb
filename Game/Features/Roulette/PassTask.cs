using System.Globalization;

namespace Game;

/// <summary>A task that fills the pass. It comes back every day, or every week with the others of its row.</summary>
public sealed class PassTask
{
    private readonly Saved<string> saved;
    private readonly MissionConditionType type;
    private readonly int number;
    private readonly string words;

    public PassTask(RouletteMission row) : this("NormalRouletteDailyTask", row.Id, row.MissionCondition, row.MissionNumber, row.Des, row.Add_EXP) { }

    /// <summary>One step of a row, from 0.</summary>
    public PassTask(RouletteMissionGroup row, int step)
        : this("NormalRouletteWeeklyTask", row.Id * 100 + step + 1, row.MissionCondition, row.MissionNumber[step], row.Des, row.Add_EXP[step]) => Row = row.Id;

    private PassTask(string key, int id, MissionConditionType type, int number, string words, int experience)
    {
        (saved, Id, this.type, this.number, this.words, Experience) = (new($"{key}{id}", ""), id, type, number, words, experience);
        Mission = Make();
        Restore();
    }

    public int Id { get; }

    /// <summary>The row it belongs to; none for a task of the day.</summary>
    public int? Row { get; }

    public int Experience { get; }

    /// <summary>What it asks for, and how far the player has come.</summary>
    public Mission Mission { get; private set; }

    /// <summary>A new day or week has begun.</summary>
    public void Begin()
    {
        Mission = Make();
        Save();
    }

    public void Count(DeedDone deed)
    {
        if (deed.Type != type || !Mission.IsOpen) return;
        Mission.Reach(type.IsSumType ? Mission.Reached + deed.Amount : deed.Amount);
        Save();
    }

    internal void Finish()
    {
        Mission.FinishComplete();
        Save();
    }

    private Mission Make()
    {
        var mission = new Mission { id = Id, conditionType = type, conditionValue = $"{number}", desc = words };
        mission.Accept();
        if (type == MissionConditionType.DailyLogin) mission.Reach(new Currency(1)); // a player who reads it has come
        return mission;
    }

    private void Save() => saved.Value = $"{(int)Mission.missionState},{Mission.Reached.GetValueInt()}";

    private void Restore()
    {
        if (saved.Value.Length == 0) return;
        if (saved.Value.Split(',') is not [var state, var reached] || !int.TryParse(state, CultureInfo.InvariantCulture, out int how)
            || !int.TryParse(reached, NumberStyles.None, CultureInfo.InvariantCulture, out int amount))
        {
            Stage.Current.Log.Warn($"A task of the pass was saved as \"{saved.Value}\" and begins anew.");
            return;
        }
        Mission.Reach(new Currency(amount));
        if (how == (int)MissionState.HasGotRewards) Mission.FinishComplete();
    }
}
