namespace Game;

// Each doctor has a nurse. They go to a patient who waits in a bed, and back to their place when he is cured.
public sealed partial class MedicalRoom
{
    private const float OneBehindTheOther = 0.6f, Haste = 1, GetUpSeconds = 0.6f, ThankSeconds = 1.5f, BehindNurses = 0.38f, BesideCarts = 0.95f;

    private readonly List<MedicalBed> lstMedicalBeds = [];

    /// <summary>Doctors and their nurses.</summary>
    private readonly List<Character> staff = [];
    private SlipperyThermometer? thermometer;

    private bool IsDoctorNeeded => WaitingBed is not null && corridor.user is null;

    // First come, first served: where beds fill sooner than doctors empty them, nobody would ever get to the last one.
    private MedicalBed? WaitingBed => lstMedicalBeds.Where(bed => bed.NeedsDoctor).MinBy(bed => bed.Since);

    private void HireDoctor(Node place)
    {
        var beside = new Node("Nurse") { At = Vector3.UnitX };
        place.Add(beside);
        var people = CharacterManager.Instance;
        var (doctor, nurse) = (people.CreateCharacter(place.Position, CharacterType.Doctor), people.CreateCharacter(beside.Position, CharacterType.Nurse));
        doctor.Node.Face(place.Forward);
        nurse.Node.Face(place.Forward);
        doctor.CList.Add(nurse);
        staff.AddRange(doctor, nurse);
        doctor.AddSpeed = nurse.AddSpeed = Haste;
        Run(Treat(doctor, nurse, place, beside));
    }

    private async Routine Treat(Character doctor, Character nurse, Node place, Node beside)
    {
        while (true)
        {
            await PassTheTime(doctor);
            var bed = WaitingBed!;
            bed.doctor = doctor;
            _ = Run(Walk(nurse, bed.NursePoint, Theme.Now.Operation.Nurse, OneBehindTheOther));
            await Walk(doctor, bed.DoctorPoint);
            await Operate(bed, doctor);
            nurse.PlayAnimation("Idle");
            await Until(() => corridor.user is null);
            _ = Run(PatientLeave(bed));
            _ = Run(Walk(nurse, beside));
            await Walk(doctor, place, after: OneBehindTheOther);
        }
    }

    /// <summary>Lets a doctor or a nurse walk over the road of the carts, to a bed or back.</summary>
    private async Routine Walk(Character person, Node to, string motion = "Idle", float after = 0)
    {
        if (after > 0) await Seconds(after); // the first sets off in this very frame: a cart only waits for those who walk
        await person.LineMove(WayBehindBeds(person, to));
        person.Node.Face(to.Forward);
        person.PlayAnimation(motion);
    }

    /// <summary>Keeps a doctor busy until somebody needs him. One idle doctor at a time has the thermometer.</summary>
    private async Routine PassTheTime(Character doctor)
    {
        SlipperyThermometer? mine = null;
        while (!IsDoctorNeeded)
        {
            if (mine is null && !thermometer.Exists())
            {
                doctor.PlayAnimation("Fumbling");
                thermometer = mine = doctor.Node.Add(new SlipperyThermometer(doctor.Node.Find<Figure>()!));
            }
            await Until(() => IsDoctorNeeded || (mine is null && !thermometer.Exists()));
        }
        mine?.Destroy();
    }

    /// <summary>The way of a doctor or a nurse behind the beds. It keeps clear of a cart that waits between them.</summary>
    private Vector3[] WayBehindBeds(Character person, Node to)
    {
        float bed = person.Position.Z < to.Position.Z ? person.Position.X : to.Position.X;
        return [new(bed, 0, Position.Z + BehindNurses), to.Position];
    }

    private async Routine Operate(MedicalBed bed, Character doctor)
    {
        int[] ways = Theme.Now.Operation.Ways;
        int kind = ways[Stage.Random.Next(ways.Length)];
        doctor.Stand(bed.DoctorPoint.Position, bed.DoctorPoint.Forward);
        doctor.PlayAnimation($"Operation_{kind}");
        await bed.StartOperation(kind, OperationTime);
        Earn(UpgradeManager.Instance.GetBuildIncome(BuildUnitId.MedicalRoomIncome, CharacterType.Civilian), bed.Position, "MedicalRoomIncome");
        GameSceneManager.Instance.dropCtrl?.IsShowItem([bed.DoctorPoint], BuildUnitId.MedicalRoom, isExclusiveToNoble: false);
    }

    /// <summary>Lets a healed patient get up, be grateful and go to where he waits for the canteen.</summary>
    private async Routine PatientLeave(MedicalBed bed)
    {
        await Seconds(GetUpSeconds);
        var cured = bed.ClearBed();
        if (!Theme.Now.NightshirtsStayOn) cured.ChangeCivilianModel();
        EffectManager.Instance.GetSmoke(cured.Position + Vector3.UnitY);
        EffectManager.Instance.GetLevelUpExp(cured.Position + Vector3.UnitY);
        Tell(new CandlesLit(1, cured.Position + 2 * Vector3.UnitY)); // for his doctor
        cured.IsOnPrayer = true;
        cured.PlayAnimation("PrayerIdle");
        cured.cProp.ShowProp(PropName.Cross);
        bed.seatState = SeatState.Idle;
        await Seconds(ThankSeconds);
        await cured.LineMove(WayOut(cured.Position));
        if (outQueue.Full()) GoHungry(cured);
        else outQueue.Enqueue(cured, path => cured.LineMove(path));
    }

    /// <summary>The canteen feeds fewer than are cured, so the line would never end: he passes it by.</summary>
    private static void GoHungry(Character cured)
    {
        (cured.IsOnPrayer, cured.GoGiftMax) = (false, true);
        cured.cProp.HideProp(PropName.Cross);
        cured.ShowEmoji(EmojiGroupType.Knife);
        NunsPathManager.Instance.GoNextRoom(BuildUnitId.Canteen, cured);
    }

    /// <summary>The way out of the cured: behind the nurses, beside carts that wait, and along the mats.</summary>
    private Vector3[] WayOut(Vector3 start)
    {
        float side = Position.X + (start.X < Position.X ? -BesideCarts : BesideCarts), mats = outQueue.GetLastPos().Position.Z;
        return [start with { Z = Position.Z + BehindNurses }, new(side, 0, Position.Z + BehindNurses), new(side, 0, mats), outQueue.GetLastPos().Position];
    }
}
