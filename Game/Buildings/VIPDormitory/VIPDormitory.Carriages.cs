namespace Game;

// How carriages come and go: over the street to the red carpet, up to a mooring in the clouds, and down again when their guests want to go home.
public sealed partial class VIPDormitory
{
    private const float CarriageSpeed = 5, GetOutSeconds = 0.3f, SettleSeconds = 0.5f, Apart = 0.8f, StepDistance = 1.3f, DescentSeconds = 2;

    private static readonly Vector3
        CarriageSize = new(1.6f, 1.5f, 4.2f), CarriageFoot = new(0, 0, 0.8f), BeforeMooring = new(0, 5, -4.5f), BehindMooring = new(-BerthApart / 2, 3.5f, 5);

    private readonly List<QueueSeat> lstCarriageSeat = [];
    private readonly Junction descent = new();

    private QueueSeat? FreeMooring => lstCarriageSeat.Find(place => place.seatState == SeatState.Idle);

    /// <summary>A carriage with two guests comes, unless too many wait already.</summary>
    public void CreatVIPCarriage()
    {
        if (carriageQueue.Full()) return;
        var way = arrival.GetPath();
        var car = CreateCarriage(way[0], way[1] - way[0]);
        var leader = CreateGuests(car.Position);
        var seats = car.Node.Find<Carriage>()!.BusSeat.gameObjects;
        foreach (var (i, guest) in leader.GetClistIncludeMyself().Index()) Board(guest, car, seats[i]);
        carriageQueue.Enqueue(car, path =>
        {
            car.Move([.. way, .. path]);
            way = [];
        });
    }

    private Car CreateCarriage(Vector3 at, Vector3 forward)
    {
        var car = new Car(CarType.Car, new Carriage(Stage.Random.Next(Furniture.Carriages.Length)), CarriageSize, CarriageFoot) { speed = CarriageSpeed };
        Node.Add(car);
        car.Position = at;
        car.Node.Face(forward);
        return car;
    }

    private static Character CreateGuests(Vector3 at)
    {
        var leader = CharacterManager.Instance.CreateCharacter(at, CharacterType.VIP);
        CharacterManager.Instance.CreateFamily(leader, at, 1);
        return leader;
    }

    private static void Board(Character guest, Car car, Node seat)
    {
        car.Board(guest, seat);
        guest.PlayAnimation("Seat");
    }

    /// <summary>The first carriage in the street drives to the carpet as soon as that and a mooring are free, or away when it takes too long.</summary>
    private async Routine AdmitCarriages()
    {
        while (true)
        {
            await Until(() => carriageQueue.IsArrive());
            var car = carriageQueue.GetQueueLast()!.Find<Car>()!;
            bool isAdmitted = await Within(G.dc.gsd.sceneBase.vipWaitingDuration, () => carriageReception.user is null && FreeMooring is not null,
                car.characters,
                missing: () => FreeMooring is null ? EmojiType.NeedSpace : null);
            carriageQueue.Dequeue();
            _ = Run(isAdmitted ? BringToCarpet(car, FreeMooring!) : FlyOff(car, turningBack));
        }
    }

    private async Routine BringToCarpet(Car car, QueueSeat mooring)
    {
        mooring.AddUser(car);
        carriageReception.AddUser(car);
        car.stopSeat = mooring;
        foreach (var guest in car.characters) guest.HideEmoji();
        AudioManager.Instance.PlaySfx_ScreenInside(Sounds.CarriageBell, carriageReception.seat.Position);
        await car.Move(toCarpet.GetPath());
        car.OpenCollider(false);
        await Seconds(GetOutSeconds);
        Character[] guests = [.. car.characters];
        for (int i = 0; i < guests.Length; i++)
        {
            car.Alight(guests[i], guests[i].Position, -car.Node.Right);
            await guests[i].Leap(carpet.GetFirstPoint().Position - i * Apart * car.Node.Forward);
        }
        await guests[0].LineMoveWithCList(carpet.GetPath());
        InBuilding(guests[0]);
    }

    /// <summary>Nobody has time or room for the guests, and they fly off in anger.</summary>
    private async Routine FlyOff(Car car, LinePath way)
    {
        foreach (var guest in car.characters) guest.ShowEmoji(EmojiGroupType.Angry);
        await car.Move(way.GetPath());
        car.Destroy();
    }

    /// <summary>Flies a carriage whose guests have been received up to its mooring.</summary>
    private async Routine Moor(Car car)
    {
        carriageReception.Free();
        var mooring = car.stopSeat!.seat.Position;
        await car.Move([.. takeOff.GetPath(), mooring + BeforeMooring, mooring]);
        var (diving, level) = (car.Node.Turn, Turns.Towards(car.Node.Forward with { Y = 0 }));
        await car.Tween(SettleSeconds, share => car.Node.Turn = Quaternion.Slerp(diving, level, share));
        car.stopSeat.seatState = SeatState.Using;
    }

    /// <summary>A group has left its room: its carriage comes down to fetch it. A group without one takes the next that comes.</summary>
    private async Routine CallToGetUser(Character guest)
    {
        if (guest.car is not { stopSeat: { } mooring } car) return;
        await Until(() => mooring.seatState == SeatState.Using); // it may still be on its way up
        Vector3 up = car.Position + BehindMooring, turn = turningPoint.Position, skyway = turn with { X = up.X };
        float way = BehindMooring.Length() + Vector3.Distance(up, skyway) + Vector3.Distance(skyway, turn);
        await Seconds(descent.Book(way / CarriageSpeed, DescentSeconds));
        await car.Move(up, skyway, turn);
        mooring.Free();
        carriageWaitingQueue.Enqueue(car, path => car.Move(path));
    }

    /// <summary>The first carriage that has come down takes the first pair that waits.</summary>
    private async Routine SeeOff()
    {
        while (true)
        {
            await Until(() => carriageWaitingQueue.IsArrive() && vipWaitingQueue.IsArrive());
            var (leader, car) = (HeadOf(vipWaitingQueue), carriageWaitingQueue.GetQueueLast()!.Find<Car>()!);
            Leave(leader, vipWaitingQueue);
            await Finish(VIPBoarding(leader, car));
            carriageWaitingQueue.Dequeue();
            _ = Run(GoHome(car));
        }
    }

    private async Routine GoHome(Car car)
    {
        await car.Move(departure.GetPath());
        car.Destroy();
    }

    private Wait VIPBoarding(Character leader, Car car)
    {
        var seats = car.Node.Find<Carriage>()!.BusSeat.gameObjects;
        return Wait.All(leader.GetClistIncludeMyself().Select((guest, i) => Run(GetIn(guest, car, seats[i]))).ToArray());
    }

    private static async Routine GetIn(Character guest, Car car, Node seat)
    {
        guest.Clean();
        await guest.LineMove(car.Position + StepDistance * Vector3.Normalize(guest.Position - car.Position));
        await guest.Leap(seat.Position);
        Board(guest, car, seat);
    }
}
