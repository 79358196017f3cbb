namespace Game;

// What can be bought in the house of noble guests: where it works and what one sees of it, its number and its icon.

public sealed partial class VIPDormitory
{
    private BuildUnit[] ForSale =>
    [
        new(BuildUnitId.VIPCarriageNumber)
        {
            Places = new Seat([.. ParkingPlaces.Select(place => new Node { At = place })]),
            Opened = place => lstCarriageSeat.Add(new QueueSeat(place)),
            Camera = new(1, orthoSize: 17, Offset: new(6, 0, 10)),
            Children = [new SeatSign(Icons.VIPCarriageNumber, () => $"{lstCarriageSeat.Count(place => place.user is not null)}/{lstCarriageSeat.Count}")
            {
                At = new(6.6f, 0.8f, Edge), IsShort = () => FreeMooring is null && carriageQueue.IsArrive(),
            }],
        },
        .. rooms.Select((room, i) => new BuildUnit(BuildUnitId.VIPDormitoryNumber1 + i)
        {
            At = RoomAt(i),
            Places = new Seat(room),
            Covered = new Seat(new Scenery(Furniture.ClosedGuestRoom)
            {
                Children = [new BuildUnlockMask(BuildUnitId.VIPDormitoryNumber1 + i) { At = new(0, 1.4f, -1) }],
            }),
            Opened = _ => OpenRooms.Add(room),
            Camera = new(1, orthoSize: 11, Offset: new(4, 0, -4)),
        }),
        new(BuildUnitId.VIPNunNumber)
        {
            Places = new Seat([.. NunPlaces.Select(place => new Node { At = place })]),
            Opened = _ => HireNun(),
            Camera = new(1, orthoSize: 12, Offset: new(0, 0, -6)),
            Children = [new SeatSign(Icons.VIPNunNumber, () => $"{hired - nuns.GetSeatUseNumber()}/{hired}")
            {
                At = new(-Width / 2, 3.2f, -2.5f), IsShort = () => !IsDeskStaffed && doorQueue.IsArrive(),
            }],
        },
        new(BuildUnitId.VIPNunIncome),
        new(BuildUnitId.VIPDecorationTime)
        {
            Children = [new SeatSign(Icons.Bed, () => $"{OpenRooms.Count(room => room.seatState == SeatState.Using)}/{OpenRooms.Count}")
            {
                At = new(Width / 2 + 0.8f, 0.9f, 1.5f), IsShort = () => !HasFreeRoom && dormitoryQueue.IsArrive(),
            }],
        },
        new(BuildUnitId.VIPDecorationIncome)
        {
            At = RoomAt(0), EvolveParent = Node,
            evolveModels = Steps(Enumerable.Range(0, DecorationSteps + 1),
                step => InRooms(Furniture.GuestParlours[(4 * step + DecorationSteps - 1) / DecorationSteps])),
        },
        new(BuildUnitId.VIPIncomeDecoration)
        {
            At = RoomAt(0) + new Vector3(0, 1.1f, 1.5f), EvolveParent = Node, evolveModels = Steps(Furniture.Chandeliers, chandelier => InRooms(chandelier)),
            Camera = new(1, orthoSize: 12, Offset: new(4, 0, -4)),
        },
    ];
}

public static partial class BuildUnitId
{
    public const int
        VIPCarriageNumber = 160101, VIPDormitoryNumber1 = 160201, VIPDormitoryNumber2 = 160202, VIPDormitoryNumber3 = 160203, VIPDormitoryNumber4 = 160204,
        VIPDecorationIncome = 160301, VIPNunNumber = 160401, VIPDecorationTime = 160501, VIPNunIncome = 160601, VIPIncomeDecoration = 160701;
}

public static partial class Icons
{
    public static readonly Icon
        VIPCarriageNumber = new(CarriageShape),
        VIPDormitoryNumber = new($"<path d='M8 58V9M56 58V9' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M8 57V9M56 57V9' stroke='#ffc93c' stroke-width='3.5' stroke-linecap='round'/><path d='M8 8h48v9c-8 6-12 6-16 0-5 6-11 6-16 0-4 6-8 6-16 0z' fill='#a98bd0' {Pen}/><rect x='9' y='36' width='46' height='15' rx='3' fill='#e2574c' {Pen}/><rect x='12' y='28' width='16' height='11' rx='4' fill='#fff' {Pen}/>"),
        VIPDecorationIncome = new(FrameShape + MoneyMark),
        VIPNunNumber = new(Nun("#7e5aa6")),
        VIPDecorationTime = new($"<path d='M17 59V17L32 4l15 13v42z' fill='#9a6238' {Pen}/><circle cx='32' cy='23' r='10' fill='#fff6e0' {Pen}/><path d='M32 18v5l4 3' {Open}/><rect x='24' y='38' width='16' height='17' fill='#ffe28a' {Pen}/><circle cx='32' cy='48' r='4' fill='#f5a623'/>{TimeMark}"),
        VIPNunIncome = new($"<path d='M15 13h34l11 46H4z' fill='#e2574c' {Pen}/><path d='M20 20L11 56M44 20l9 36' stroke='#ffc93c' stroke-width='4' stroke-linecap='round'/><rect x='8' y='5' width='48' height='14' rx='7' fill='#b93a3a' {Pen}/><path d='M15 12h30' stroke='#ffc93c' stroke-width='4' stroke-linecap='round'/>{MoneyMark}"),
        VIPIncomeDecoration = new(LampShape + MoneyMark);
}
