namespace Game;

// Carts go round in one direction: from their stand along the mats, in by the door, past the beds, out by the ramp and back.
// Nobody looks out on narrow roads, so each belongs to one cart at a time.
public sealed partial class MedicalRoom
{
    private const float CartSpeed = 3.5f, Careful = 2.6f, TuckUpSeconds = 1.5f, FreshLinenSeconds = 8, CartHalf = 1.5f, PatienceForBed = 0.3f;

    private static readonly Vector3 CartSize = new(1, 1, 2.4f);

    private readonly List<Car> allCarts = [];

    private IEnumerable<PatientSeat> Waiting => patientPoints.Where(mat => mat.IsWaiting);

    /// <summary>What those who wait outside are short of. Carts that stand about with a patient ask for a bed themselves.</summary>
    private EmojiType? Missing => !unlock ? EmojiType.Stethoscope : FreeBed is not null ? EmojiType.NeedCart : null;

    private MedicalBed? FreeBed => lstMedicalBeds.Find(bed => bed.seatState == SeatState.Idle);

    /// <summary>Directors make all carts faster, also those on their way.</summary>
    public void UpdateCarSpeedRatio()
    {
        float ratio = 1 + DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.MedicalCarSpeedUp);
        foreach (var car in allCarts) car.SpeedRatio = ratio;
    }

    /// <summary>A new cart, and a nurse who pushes it.</summary>
    private void CreateHandcart(Node stand)
    {
        var (handcart, nurse) = (new Handcart(), CharacterManager.Instance.CreateCharacter(stand.Position, CharacterType.Nurse));
        var car = Node.Add(new Car(CarType.Handcart, handcart, CartSize)
        {
            speed = CartSpeed, moveCallback = _ => nurse.PlayAnimation("PushCart"), stopCallback = _ => nurse.PlayAnimation("Idle"),
        });
        Park(car, stand);
        car.OpenCollider(false);
        nurse.OpenCollider(false);
        handcart.Handles.Add(nurse);
        (nurse.At, nurse.Yaw) = (default, 0);
        allCarts.Add(car);
        UpdateCarSpeedRatio();
        Run(GoRounds(car, handcart, stand));
    }

    private async Routine GoRounds(Car car, Handcart handcart, Node stand)
    {
        while (true)
        {
            await Until(() => Waiting.Any() && roadside.user is null);
            roadside.AddUser(car);
            var mat = Waiting.MinBy(mat => Vector3.Distance(mat.Position, car.Position))!;
            mat.PrepareGotoCar();
            await car.Move(OnRoadside(stand), OnRoadside(mat));
            handcart.Load(car, mat.LeavePatient());
            await Seconds(TuckUpSeconds);
            car.speed = Careful;
            await BringIn(car);
            await BringToBed(car, handcart);
            car.speed = CartSpeed;
            await car.Move(ramp.GetPath());
            corridor.Free();
            await car.Move(stand.Position with { Z = car.Position.Z }, stand.Position - CartHalf * stand.Forward, stand.Position);
            Park(car, stand);
            await Seconds(FreshLinenSeconds);
        }
    }

    /// <summary>Pushes a cart round the corner into the door, and from one waiting place to the next.</summary>
    private async Routine BringIn(Car car)
    {
        var turn = roadside.seat.Position;
        await car.Move([turn], frontMove: car.Position.X >= turn.X);
        var last = roadside;
        foreach (var place in handcartInRoom)
        {
            await Until(() => place.user is null);
            place.AddUser(car);
            await car.Move(place.seat.Position with { Z = last.seat.Position.Z }, place.seat.Position);
            last.Free();
            last = place;
        }
    }

    /// <summary>Pushes a cart to the first bed that is free. To one on the left it is pulled backwards, so that it leaves as it came.</summary>
    private async Routine BringToBed(Car car, Handcart handcart)
    {
        if (FreeBed is null) await WaitForBed(car.characters[0]);
        await Until(() => FreeBed is not null && corridor.user is null && !staff.Exists(person => person.IsWalking));
        corridor.AddUser(car);
        var bed = FreeBed!;
        bed.seatState = SeatState.Going;
        var last = handcartInRoom[^1];
        var corner = last.seat.Position with { Z = ramp.GetFirstPoint().Position.Z };
        var beside = corner with { X = Position.X + Math.Clamp(bed.Position.X - Position.X, -FarthestStop, FarthestStop) };
        bool isOnLeft = beside.X < corner.X;
        await car.Move(corner, isOnLeft ? corner + CartHalf * Vector3.UnitX : beside);
        last.Free();
        if (isOnLeft) await car.Move([beside], frontMove: false);
        bed.PutDownPatient(handcart.Unload(car), handcart.Seat.Position);
    }

    private async Routine WaitForBed(Character patient)
    {
        var sign = Run(AskForBed(patient));
        await Until(() => FreeBed is not null);
        sign.Stop();
        patient.HideEmoji();
    }

    private async Routine AskForBed(Character patient)
    {
        await Seconds(PatienceForBed);
        patient.ShowEmoji(EmojiType.NeedBed, isBrief: false);
    }

    private Vector3 OnRoadside(Node place) => place.Position with { Z = roadside.seat.Position.Z };

    private static void Park(Car car, Node stand)
    {
        car.Position = stand.Position;
        car.Node.Face(stand.Forward);
    }
}
