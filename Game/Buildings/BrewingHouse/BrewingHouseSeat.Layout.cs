namespace Game;

// Round a vessel: the fire before it, the gangway behind it, and beside the fire where the wheat is put down and the beer runs into its cask.
public sealed partial class BrewingHouseSeat
{
    private const float BesideVessel = 0.65f, BeforeVessel = 0.72f, BeerRise = 0.34f, BarHeight = 1.75f;

    private readonly Node addCoalPoint, waitPoint, itemsPoint, barPoint, sack, cask, beer, flowingWater;
    private readonly LinePath workPath;
    private readonly BubblingVessel boiling;
    private Bar bar = null!;
    private double readySince;

    public BrewingHouseSeat(BrewingHouse brewingHouse, int unit, Vector3 vessel)
    {
        (this.brewingHouse, unitId, At) = (brewingHouse, unit, vessel);
        float item = -MathF.Sign(vessel.X) * BesideVessel;
        Children =
        [
            addCoalPoint = new Node("Fire") { At = new(0, 0, -BrewingHouse.FireDistance) },
            waitPoint = new Node("Wait") { At = new(0, 0, -1.5f), Yaw = 180 },
            itemsPoint = new Node("Item") { At = new(item, 0, -1.3f) },
            barPoint = new Node("Bar") { At = new(0, BarHeight, 0) },
            workPath = new LinePath([.. BrewingHouse.WayToGangway.Select(point => point - vessel), new(0, Furniture.GangwayHeight, BrewingHouse.StirDistance)]),
            boiling = new BubblingVessel { Active = false },
            new Node("Item")
            {
                At = new(item, 0, -BeforeVessel),
                Children =
                [
                    sack = new Model(Furniture.GrainSack) { Active = false },
                    cask = new Model(Furniture.OpenBeerCask) { Active = false, Children = [beer = new Model(Furniture.BeerSurface)] },
                    flowingWater = new Model(Furniture.BeerStream(-item)) { Active = false },
                ],
            },
        ];
    }

    /// <summary>Puts it into service, with what it had when the game ended: wheat for a batch, or a full cask.</summary>
    public void Init()
    {
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = barPoint.Position;
        hasWheat = sack.Active = Has == Content.Wheat;
        if (Has != Content.Beer) return;
        (state, cask.Active, beer.At) = (SeatState.Arg01, true, new(0, BeerRise, 0));
        readySince = Stage.Clock.World.Now;
    }

    // Foam that nobody takes away tells that carriers are short, or room for beer.
    protected override void OnUpdate() => boiling.IsBoilingOver = state == SeatState.Arg01 && Stage.Clock.World.Now - readySince > TooLong;
}
