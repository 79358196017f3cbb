namespace Game;

/// <summary>A stove with a cook of its own, who serves one group at a time over the counter.</summary>
public sealed class CanteenCookSeat : Component
{
    private const float TurnSeconds = 0.1f, ServeSeconds = 3, ReleaseSeconds = 1.2f, ShySeconds = 0.2f, ShyDistance = 0.5f;

    private readonly Node pot;
    private Bar bar = null!;
    private Canteen canteen = null!;
    private Character? guest;
    private bool isCooking;

    public CanteenCookSeat() => Children =
    [
        StartPos = new Node("Stove"),
        EndPos = new Node("Counter") { At = new(0, 0, -0.6f), Yaw = 180 },
        TakePos = new Node("Guest") { At = new(0, 0, -2.1f) },
        pot = new SteamingPot { At = new(0, 0.98f, 0.9f) },
    ];

    /// <summary>Where the cook works, where he hands the food over, and where somebody waits for it.</summary>
    public Node StartPos { get; }

    /// <inheritdoc cref="StartPos"/>
    public Node EndPos { get; }

    /// <inheritdoc cref="StartPos"/>
    public Node TakePos { get; }

    public Character? Cooker { get; private set; }

    /// <summary>Whether somebody is served here. A guest who has vanished on his way is not waited for.</summary>
    public bool IsUse => isCooking || guest.Exists();

    /// <summary>Puts it into service, with a new cook.</summary>
    public void Init(Canteen owner)
    {
        canteen = owner;
        Cooker = CharacterManager.Instance.CreateCharacter(EndPos.Position, CharacterType.CanteenCooker);
        Cooker.Node.Face(EndPos.Forward);
        Cooker.OpenCollider(false);
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = StartPos.Position + (G.dc.gd.baseData.BarUpFloat + 0.2f) * Vector3.UnitY;
        if (canteen.InRatTime) RatCome();
    }

    /// <summary>A cook with nothing on the fire backs away, and somebody who waits for his food is startled.</summary>
    public void RatCome()
    {
        if (isCooking && guest is { IsWalking: false, Load: Load.None } waiting) canteen.Startle(waiting);
        if (IsUse || Cooker is null) return;
        Cooker.MoveTo(EndPos.Position - ShyDistance * Vector3.UnitX, ShySeconds);
        canteen.Startle(Cooker);
    }

    public void ClearRat()
    {
        if (!IsUse) Cooker?.MoveTo(EndPos.Position, ShySeconds);
    }

    /// <summary>Somebody is going to fetch the food for his group.</summary>
    public void Reserve(Character lead) => guest = lead;

    /// <summary>Cooks for so many. Over when the cook is back at the counter with the food; long cooking ends with filling the bowls.</summary>
    public async Routine StartCook(int bowls)
    {
        var cook = Cooker!;
        isCooking = true;
        cook.Clean();
        await cook.LineMove(StartPos.Position);
        _ = cook.TurnTo(StartPos.Forward, TurnSeconds);
        cook.PlayAnimation("Cook");
        cook.cProp.ShowProp(PropName.ladle);
        pot.Active = true;
        float seconds = canteen.CookSeconds, stirring = seconds < ServeSeconds ? seconds : seconds - ServeSeconds;
        await bar.SetBar(0, stirring / seconds, stirring);
        cook.cProp.HideProp(PropName.ladle);
        if (stirring < seconds)
        {
            cook.PlayAnimation("FeignSoup");
            await bar.SetBar(1, ServeSeconds);
        }
        pot.Active = false;
        await canteen.OutlastRats(cook);
        Tell(new MealCooked());
        GameSceneManager.Instance.dropCtrl?.IsShowItem([TakePos], BuildUnitId.Canteen, false);
        cook.Carry(Load.Soup, bowls);
        await cook.LineMove(EndPos.Position);
    }

    /// <summary>The food has been handed over: the cook rests a moment.</summary>
    public void Release()
    {
        Cooker!.PutDown();
        Cooker.TurnTo(EndPos.Forward, TurnSeconds);
        Cooker.PlayAnimation("TakeSoup");
        Delay(ReleaseSeconds, () =>
        {
            (guest, isCooking) = (null, false);
            Cooker.PlayAnimation("Idle");
        });
    }
}
