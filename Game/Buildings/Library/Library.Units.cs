namespace Game;

// What can be bought in the library: where it works and what one sees of it, its number and its icon.

public sealed partial class Library
{
    private const int StorySteps = 10;

    private BuildUnit[] ForSale =>
    [
        .. Enumerable.Range(0, Rooms).Select(room => new BuildUnit(BuildUnitId.LibraryRoom1 + room)
        {
            At = RoomAt(room), Places = new Seat(ReadingRoom(room)), Covered = new Seat(ClosedRoom(room)),
            Opened = seat => OpenRooms.Add(seat.Find<VIPRoomSeat>()!),
            Camera = new(1, orthoSize: 10, Offset: new(3, 0, -3)),
        }),
        new(BuildUnitId.LibraryDecorationTime)
        {
            Children = [new SeatSign(Icons.LibraryRoom, () => $"{OpenRooms.Count(room => room.seatState == SeatState.Using)}/{OpenRooms.Count}")
            {
                At = new(Width / 2, 1.4f, -Depth / 2), IsShort = () => !HasFreeRoom && queue.IsArrive(),
            }],
        },
        new(BuildUnitId.LibraryDecorationIncome) { At = RoomAt(0), EvolveParent = Node, evolveModels = Steps(Enumerable.Range(0, StorySteps + 1), Stories) },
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

    /// <summary>Piles of books that grow with every step.</summary>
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
        LibraryRoom = new($"{OpenBook}<path d='M15 22c4-1 8 0 11 2M15 30c4-1 8 0 11 2M49 22c-4-1-8 0-11 2M49 30c-4-1-8 0-11 2' {Open}/>"),
        LibraryDecorationIncome = new($"<circle cx='30' cy='27' r='20' fill='#8fd0e8' {Pen}/><path d='M17 19c7-6 12 2 8 7s4 7-1 13c-6-3-9-12-7-20zM35 14c9 1 13 10 9 16-6 0-12-8-9-16z' fill='#8fd67f'/><path d='M46 6c12 13 9 36-8 44' {Open}/><path d='M17 57h28' stroke='#5a2f1c' stroke-width='8' stroke-linecap='round'/>{MoneyMark}"),
        LibraryDecorationTime = new(Hourglasses("#f5a623") + TimeMark),
        LibraryIncomeDecoration = new($"<path d='M31 28v29M18 58h26' {Open}/><path d='M4 31C7 4 55 4 58 31c-5-4-9-4-14 0-4-4-22-4-26 0-5-4-9-4-14 0z' fill='#f0913c' {Pen}/><path d='M18 31c0-12 5-20 13-20s13 8 13 20c-6-4-20-4-26 0z' fill='#fff' {Pen}/>{MoneyMark}"),
        LibraryCoinDecoration = new($"{OpenBook}<g fill='#ffc93c' {Pen}><circle cx='22' cy='36' r='7'/><circle cx='40' cy='35' r='7'/><circle cx='31' cy='27' r='7'/></g>{CoinMark}");

    private const string OpenBook = $"<path d='M4 13c10-4 20-3 28 4 8-7 18-8 28-4v40c-10-3-20-2-28 4-8-6-18-7-28-4z' fill='#b8483a' {Pen}/><path d='M9 12c9-3 17-1 23 5v34c-7-5-15-6-23-4zM55 12c-9-3-17-1-23 5v34c7-5 15-6 23-4z' fill='#fff' {Pen}/>";
}
