namespace Game;

// Nobles dine on a terrace to the right of the canteen, which is built when their own house opens. Two steps lead up to it from within, over the low wall.
public sealed partial class Canteen
{
    private const float Aisle = -1, Lane = 1.35f, StepsTop = -1.9f;

    /// <summary>Where the terrace is.</summary>
    private static readonly Vector3 TerracePlace = new(11.25f, 0, -3.4f);

    // Round the table to each of them: the aisle is on our side, the lane behind. The first pair sits where one sees it best.
    private static readonly (Vector3 At, float Yaw, Vector3[] Way)[] NoblePlaces =
    [
        (new(0.46f, 0, 0.8f), 180, [new(StepsTop, 0, Lane), new(0.46f, 0, Lane)]), (new(-0.46f, 0, 0.8f), 180, [new(StepsTop, 0, Lane), new(-0.46f, 0, Lane)]),
        (new(1.28f, 0, 0), -90, [new(StepsTop, 0, Aisle), new(1.28f, 0, Aisle)]), (new(-1.28f, 0, 0), 90, []),
    ];

    private readonly VIPCanteenSeat nobleTable;
    private Node? terrace;

    public override void InitCreateVIPFamily(int number)
    {
        for (int i = 0; i < number && nobleTable.GetSurplusNumber() >= 2; i++)
            if (NextOfflineGroup() is { } nun) Run(GoOnDining(nun));
    }

    private async Routine ReceiveNobles(Character nun)
    {
        await nun.NavMoveWithCList(nobleTable.Foot);
        if (nobleTable.GetSurplusNumber() >= nun.CList.Count) await nobleTable.Dine(this, nun);
        else foreach (var guest in nun.CList) guest.ShowEmoji(EmojiType.KnifeTable);
        await GoToOutPos(nun);
    }

    private async Routine GoOnDining(Character nun)
    {
        await nobleTable.AlreadyDine(this, nun);
        await GoToOutPos(nun);
    }

    private void BuildTerrace()
    {
        if (!BuildManager.Instance.IsUnlock(BuildUnitId.VIPDormitory)) return;
        terrace?.Destroy();
        terrace = Terrace(Math.Max(level, 1));
        Node.Add(terrace);
        LevelUpFx(terrace);
    }

    private static Node Terrace(int level) => new($"Terrace {level}")
    {
        At = TerracePlace,
        Children =
        [
            new Scenery(Furniture.Terraces[level - 1]),
            .. NoblePlaces.Select(place => new Scenery(Furniture.GuestThrones[level - 1]) { At = OnTerrace(place.At), Yaw = place.Yaw }),
        ],
    };

    private static VIPCanteenSeat NobleTable() => new(
        [.. NoblePlaces.Select(place => new VIPCanteenSeatUseData(OnTerrace(place.At), place.Yaw, UpTheSteps(place.Way)))],
        toServe: UpTheSteps(new(StepsTop, 0, Lane), new(1.85f, 0, Lane), new(1.85f, 0, 0.5f)),
        takeQueue: new CQueue(places: 2, PlaceDistance) { At = new Vector3(8.2f, 0, 3.1f) - TerracePlace })
    {
        At = TerracePlace,
    };

    private static LinePath UpTheSteps(params Vector3[] way) =>
        new([new(-3.2f, 0, 0), new(-2.5f, 0.2f, 0), OnTerrace(new(StepsTop, 0, 0)), .. way.Select(OnTerrace)]);

    private static Vector3 OnTerrace(Vector3 at) => at with { Y = Furniture.TerraceHeight };
}
