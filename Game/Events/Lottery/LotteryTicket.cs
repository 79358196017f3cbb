namespace Game;

/// <summary>A prize in the drum of a slot machine. It knows for how long it has not come, and how often it has.</summary>
public sealed class LotteryTicket(LotteryExtractData row, LotteryGroupData group)
{
    public int Id => row.Id;
    public ResourcesData Prize => row.ResData;

    /// <summary>Which pattern of the discs stands for it.</summary>
    public int Pattern => row.GetStrId;

    /// <summary>The weight that the table gives it, whatever has come since.</summary>
    public int PlainWeight => row.Weight;

    public LotteryMemory Memory { get; set; }

    private bool IsLimited => row.GetLimitNumber > 0;
    private bool Rests => (group.BanRound > 0 && Memory.Missed <= group.BanRound) || (IsLimited && Memory.Won >= row.GetLimitNumber);

    /// <summary>The weight it has for a stake. Some prizes only grow likelier for those who play for a single one.</summary>
    public int WeightAt(int stake) => Rests ? 0 : row.Weight + (group.MagnificationGroup && stake > 1 ? 0 : Memory.Gained);

    internal void LiftLimit()
    {
        if (row.All_CD_CanGet) Memory = Memory with { Won = 0, Paused = 0 };
    }

    internal void Note(bool hasCome)
    {
        var (gained, missed, won, paused) = Memory;
        (gained, missed) = hasCome ? (0, 0) : (gained + group.MissAddWeight, missed + 1);
        if (IsLimited && hasCome) won++;
        if (IsLimited && won >= row.GetLimitNumber && ++paused >= row.GetCD) (won, paused) = (0, 0); // the draw that reached the limit counts too
        Memory = new(gained, missed, won, paused);
    }
}

/// <summary>What draws leave behind with a prize.</summary>
/// <param name="Gained">Weight that it has gained by being missed.</param>
/// <param name="Missed">Draws since it last came.</param>
/// <param name="Won">How often it has come since it last paused.</param>
/// <param name="Paused">For how many draws it has paused.</param>
public readonly record struct LotteryMemory(int Gained, int Missed, int Won, int Paused);
