namespace Game;

/// <summary>
/// A vessel in service. A brewer lights its fire and waits for the wheat that a carrier brings; then he cooks it, the beer runs into a cask, which pays, and
/// a carrier takes the cask away.
/// </summary>
public sealed partial class BrewingHouseSeat : Component
{
    private const float TooLong = 20;

    private readonly BrewingHouse brewingHouse;
    private readonly int unitId;
    private FarmerState? winemaker, transporter;
    private bool hasWheat;

    private enum Content
    {
        Nothing,
        Wheat,
        Beer,
    }

    /// <summary>What is here or on its way here. It is on record, so that it is here when the game begins again.</summary>
    private Content Has
    {
        get => (Content)PlayerPrefsDictionary.GetInt(Key, 0);
        set => PlayerPrefsDictionary.SetInt(Key, (int)value);
    }

    private string Key => $"vessel_{unitId}_{GameManager.Instance.WorldId}";

    /// <summary>Idle, Using while a batch is made, and Arg01 while a finished one waits.</summary>
    public SeatState state { get; private set; } = SeatState.Idle;

    /// <summary>Nobody has gone for its next wheat yet.</summary>
    public bool IsWaitRequiredItem => Has == Content.Nothing;

    /// <summary>What a batch pays.</summary>
    internal Currency Pay => UpgradeManager.Instance.GetIncome(unitId, false, CharacterType.None);

    internal bool NeedsWheat => IsWaitRequiredItem && transporter is null;
    internal bool NeedsCarrier => state == SeatState.Arg01 && transporter is null;
    internal bool NeedsBrewer => state == SeatState.Idle && winemaker is null;

    /// <summary>Sends a carrier for the wheat.</summary>
    public void GoToGetRequiredItem(FarmerState carrier) => Run(BringWheat(carrier));

    /// <summary>Sends a carrier for the finished batch.</summary>
    public void GoToTransport(FarmerState carrier) => Run(TakeBeer(carrier));

    /// <summary>Sends a brewer.</summary>
    public void GoToWorkWait(FarmerState brewer) => Run(Brew(brewer));

    private async Routine BringWheat(FarmerState carrier)
    {
        (transporter, carrier.state) = (carrier, SeatState.Going);
        await brewingHouse.TakeWheat(carrier);
        Has = Content.Wheat;
        carrier.Lift(Load.Wheat);
        await carrier.character.NavMove(itemsPoint.Position);
        carrier.character.PutDown();
        hasWheat = sack.Active = true;
        transporter = null;
        carrier.GoHome();
    }

    private async Routine TakeBeer(FarmerState carrier)
    {
        (transporter, carrier.state) = (carrier, SeatState.Going);
        await carrier.character.NavMove(itemsPoint.Position);
        cask.Active = boiling.Active = false;
        carrier.Lift(Load.Beer);
        (transporter, state, Has) = (null, SeatState.Idle, Content.Nothing);
        brewingHouse.Store(carrier);
    }
}
