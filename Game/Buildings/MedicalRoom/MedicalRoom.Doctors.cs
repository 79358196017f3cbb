namespace Game;

// Each doctor has a nurse. They go to whoever waits in a bed, and back to their place when he is cured.
public sealed partial class MedicalRoom
{
    private const float NurseSeconds = 0.3f, NurseFollows = 1, GetUpSeconds = 0.5f, ThankSeconds = 1.5f;

    private readonly List<MedicalBed> lstMedicalBeds = [];
    private SlipperyThermometer? thermometer;

    private MedicalBed? WaitingBed => lstMedicalBeds.Find(bed => bed.NeedsDoctor);

    private void HireDoctor(Node place)
    {
        var people = CharacterManager.Instance;
        var (doctor, nurse) = (people.CreateCharacter(place.Position, CharacterType.Doctor), people.CreateCharacter(BesideDoctor(place), CharacterType.Nurse));
        doctor.Node.Face(place.Forward);
        nurse.Node.Face(place.Forward);
        doctor.CList.Add(nurse);
        Run(Treat(doctor, nurse, place));
    }

    private async Routine Treat(Character doctor, Character nurse, Node place)
    {
        while (true)
        {
            var toy = TakeThermometer(doctor);
            await Until(() => WaitingBed is not null);
            toy?.Destroy();
            var bed = WaitingBed!;
            bed.doctor = doctor;
            Delay(NurseSeconds, () => Send(nurse, bed.NursePoint.Position, bed.NursePoint.Forward, GameManager.Instance.WorldId == Worlds.Bright ? "NurseWork_2" : "NurseWork_1"));
            await doctor.NavMove(bed.DoctorPoint.Position);
            await Operate(bed, doctor);
            Delay(NurseFollows, () => Send(nurse, BesideDoctor(place), place.Forward, "Idle"));
            await doctor.NavMove(place.Position);
            doctor.Node.Face(place.Forward);
        }
    }

    /// <summary>There is only one, and whoever has nothing to do would like to hold it.</summary>
    private SlipperyThermometer? TakeThermometer(Character doctor)
    {
        if (thermometer.Exists()) return null;
        doctor.PlayAnimation("Fumbling");
        return thermometer = doctor.Node.Add(new SlipperyThermometer(doctor.Node.Find<Figure>()!));
    }

    private async Routine Operate(MedicalBed bed, Character doctor)
    {
        int kind = GameManager.Instance.WorldId == Worlds.Ember ? 2 : Stage.Random.Next(1, 3);
        doctor.Stand(bed.DoctorPoint.Position, bed.DoctorPoint.Forward);
        doctor.PlayAnimation($"Operation_{kind}");
        await bed.StartOperation(kind, OperationTime);
        Earn(UpgradeManager.Instance.GetBuildIncome(BuildUnitId.MedicalRoomIncome, CharacterType.Civilian), bed.Position, "MedicalRoomIncome");
        GameSceneManager.Instance.dropCtrl?.IsShowItem([bed.DoctorPoint], BuildUnitId.MedicalRoom, isExclusiveToNoble: false);
        _ = Run(PatientLeave(bed));
    }

    /// <summary>He gets up, is grateful and goes to where he waits for the canteen.</summary>
    private async Routine PatientLeave(MedicalBed bed)
    {
        await Seconds(GetUpSeconds);
        var cured = bed.ClearBed();
        if (GameManager.Instance.WorldId != Worlds.Bright) cured.ChangeCivilianModel();
        EffectManager.Instance.GetSmoke(cured.Position + Vector3.UnitY);
        EffectManager.Instance.GetLevelUpExp(cured.Position + Vector3.UnitY);
        Tell(new CandlesLit(1, cured.Position + 2 * Vector3.UnitY)); // for his doctor
        cured.IsOnPrayer = true;
        cured.PlayAnimation("PrayerIdle");
        cured.cProp.ShowProp(PropName.Cross);
        await Seconds(ThankSeconds);
        bed.seatState = SeatState.Idle;
        await cured.NavMove(OutQueue.GetLastPos().Position);
        OutQueue.Enqueue(cured, path => cured.LineMove(path));
    }

    private static Vector3 BesideDoctor(Node place) => place.Position - Vector3.UnitX;

    private static void Send(Character person, Vector3 place, Vector3 forward, string motion) => person.NavMove(place).Then(() =>
    {
        person.Node.Face(forward);
        person.PlayAnimation(motion);
    });
}
