namespace Game;

// Carts go round in one direction: from their stand along the mats, in by the door, past the beds, out by the ramp and back.
public sealed partial class MedicalRoom
{
    private const float CartSpeed = 3.5f, Careful = 1.6f, TuckUpSeconds = 4, MakeBedSeconds = 3, CartHalf = 1.5f, PatienceForBed = 0.3f;

    private static readonly Vector3 CartSize = new(1, 1, 2.4f);

    private readonly List<Car> AllCars = [];

    private IEnumerable<PatientSeat> Waiting => patientPoints.Where(mat => mat.IsWaiting);

    /// <summary>What those who wait outside are short of. Carts that stand about with a patient ask for a bed themselves.</summary>
    private EmojiType? Missing => !unlock ? EmojiType.Stethoscope : FreeBed is not null ? EmojiType.NeedCart : null;

    private MedicalBed? FreeBed => lstMedicalBeds.Find(bed => bed.seatState == SeatState.Idle);

    /// <summary>Directors make all carts faster, also those on their way.</summary>
    public void UpdateCarSpeedRatio()
    {
        float ratio = 1 + DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.MedicalCarSpeedUp);
        foreach (var car in AllCars) car.SpeedRatio = ratio;
    }

    /// <summary>A new cart, and a nurse who pushes it.</summary>
    private void CreatHandcart(Node stand)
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
        AllCars.Add(car);
        UpdateCarSpeedRatio();
        Run(GoRounds(car, handcart, stand));
    }

    /// <summary>It goes home when nobody waits; otherwise it only passes there.</summary>
    private async Routine GoRounds(Car car, Handcart handcart, Node stand)
    {
        Vector3[] home = [];
        while (true)
        {
            if (!Waiting.Any() && home.Length > 0)
            {
                await car.Move(home);
                Park(car, stand);
                home = [];
            }
            await Until(() => Waiting.Any());
            var mat = Waiting.MinBy(mat => Vector3.Distance(mat.Position, car.Position))!;
            mat.PrepareGotoCar();
            await car.Move([.. home, InLane(stand), InLane(mat)]);
            handcart.Load(car, mat.LeavePatient());
            await Seconds(TuckUpSeconds);
            car.speed = Careful;
            await BringIn(car, handcart);
            car.speed = CartSpeed;
            await Seconds(MakeBedSeconds);
            home = [.. ramp.GetPath(), stand.Position with { Z = ramp.GetEndPoint().Position.Z }, stand.Position - CartHalf * stand.Forward, stand.Position];
        }
    }

    /// <summary>From one waiting place to the next, each of which only one cart can have, and to the first bed that is free.</summary>
    private async Routine BringIn(Car car, Handcart handcart)
    {
        QueueSeat? last = null;
        foreach (var place in handcartInRoom)
        {
            await Until(() => place.user is null);
            place.AddUser(car);
            last?.Free();
            if (last is null) await car.Move([place.seat.Position], frontMove: car.Position.X >= place.seat.Position.X);
            else await car.Move(place.seat.Position with { Z = last.seat.Position.Z }, place.seat.Position);
            last = place;
        }
        if (FreeBed is null) await WaitForBed(car.characters[0]);
        var bed = FreeBed!;
        bed.seatState = SeatState.Going;
        await DriveTo(bed, car, corner: last!.seat.Position with { Z = ramp.GetFirstPoint().Position.Z }, last);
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
        patient.ShowEmoji(EmojiType.NeedBed, NeedHide: false);
    }

    /// <summary>To a bed on the left a cart is pulled backwards, so that it leaves as it came.</summary>
    private async Routine DriveTo(MedicalBed bed, Car car, Vector3 corner, QueueSeat last)
    {
        var beside = corner with { X = Position.X + Math.Clamp(bed.Position.X - Position.X, -FarthestStop, FarthestStop) };
        bool isOnLeft = beside.X < corner.X;
        await car.Move(corner, isOnLeft ? corner + CartHalf * Vector3.UnitX : beside);
        last.Free();
        if (isOnLeft) await car.Move([beside], frontMove: false);
    }

    private Vector3 InLane(Component place) => place.Position with { Z = handcartInRoom[0].seat.Position.Z };
    private Vector3 InLane(Node place) => place.Position with { Z = handcartInRoom[0].seat.Position.Z };

    private static void Park(Car car, Node stand)
    {
        car.Position = stand.Position;
        car.Node.Face(stand.Forward);
    }
}
