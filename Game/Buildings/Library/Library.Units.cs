namespace Game;

// What can be bought in the library: where it works and what one sees of it, its number and its icon.

public sealed partial class Library
{
    private const int StorySteps = 10;

    private BuildUnit[] ForSale =>
    [
        .. Enumerable.Range(0, Rooms).Select(room => new BuildUnit(BuildUnitId.LibraryRoom1 + room)
        {
            At = RoomAt(room), Places = new Seat(ReadingRoom(room)), Covered = new Seat(ClosedRoom(room)), Opened = seat => OpenRooms.Add(seat.Find<VIPRoomSeat>()!),
            Camera = new(1, orthoSize: 10, Offset: new(3, 0, -3)),
        }),
        new(BuildUnitId.LibraryDecorationTime)
        {
            Children = [new SeatSign(Icons.LibraryRoom, () => $"{OpenRooms.Count(room => room.seatState == SeatState.Using)}/{OpenRooms.Count}")
            {
                At = new(Width / 2, 1.4f, -Depth / 2), IsShort = () => FreeRoom is null && queue.IsArrive(),
            }],
        },
        new(BuildUnitId.LibraryDecorationIncome) { evolveModels = Steps(Enumerable.Range(0, StorySteps + 1), Stories) },
        new(BuildUnitId.LibraryIncomeDecoration)
        {
            At = new(8.1f, 0, -1.2f), evolveModels = Steps(Enumerable.Range(0, 10), step => new Scenery(Furniture.ReadingGardens[step / 2])),
            Camera = new(1, orthoSize: 9, Offset: new(2, 0, -2)),
        },
        new(BuildUnitId.LibraryCoinDecoration)
        {
            At = Vault, Places = new Seat(vault), Opened = _ => vault.Open(), levelHide = new Scenery(Furniture.BookVaults[0]),
            evolveModels = Steps(Furniture.BookVaults, book => new HollowBook(book, () => vault.Filled)),
        },
    ];

    /// <summary>They grow.</summary>
    private Node Stories(int step) => new()
    {
        Children = [.. Tales.All.Select((tale, room) => InRoom(room, new Story(tale, () => OpenRooms.ElementAtOrDefault(room)?.seatState == SeatState.Using)
        {
            At = new(1.85f, 0, 0.72f), Yaw = tale.Yaw, Node = { Scale = 0.7f + 0.045f * step },
        }))],
    };

    private static Node ClosedRoom(int room) => new()
    {
        Children =
        [
            new Scenery(Furniture.CoveredTable),
            new Scenery(Furniture.ReadingDoors[room]) { At = Hinge(room < Rooms / 2 ? 1 : -1), Yaw = ClosedDoor },
            new BuildUnlockMask(BuildUnitId.LibraryRoom1 + room) { At = new(0, 1.4f, -0.6f) },
        ],
    };
}

public static partial class BuildUnitId
{
    public const int
        LibraryRoom1 = 170101, LibraryRoom2 = 170102, LibraryRoom3 = 170103, LibraryRoom4 = 170104, LibraryRoom5 = 170105, LibraryRoom6 = 170106,
        LibraryDecorationIncome = 170201, LibraryDecorationTime = 170301, LibraryIncomeDecoration = 170401, LibraryCoinDecoration = 170501;
}

public static partial class Icons
{
    public static readonly Icon
        LibraryRoom = new($"<path d='M5 36h54v8H5z' fill='#c98b52' {Pen}/><path d='M12 44v14M52 44v14' {Open}/><path d='M8 31c6-4 12-3 17 1 5-4 11-5 17-1v5H8z' fill='#fff' {Pen}/><path d='M50 35V19' {Open}/><path d='M40 20c0-13 20-13 20 0z' fill='#6fc24a' {Pen}/>"),
        LibraryDecorationIncome = new($"<circle cx='30' cy='27' r='20' fill='#8fd0e8' {Pen}/><path d='M17 19c7-6 12 2 8 7s4 7-1 13c-6-3-9-12-7-20zM35 14c9 1 13 10 9 16-6 0-12-8-9-16z' fill='#8fd67f'/><path d='M46 6c12 13 9 36-8 44' {Open}/><path d='M17 57h28' stroke='#5a2f1c' stroke-width='8' stroke-linecap='round'/>{MoneyMark}"),
        LibraryDecorationTime = new(Hourglasses("#f5a623") + TimeMark),
        LibraryIncomeDecoration = new(VaseShape + MoneyMark),
        LibraryCoinDecoration = new(VaseShape + CoinMark);
}
