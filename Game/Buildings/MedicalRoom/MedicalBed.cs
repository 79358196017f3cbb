namespace Game;

/// <summary>A bed in service. A patient who is laid on it waits for a doctor, who operates on him.</summary>
public sealed class MedicalBed : Component
{
    private const float BarHeight = 2.4f;

    private readonly Node bedPoint;
    private readonly Model cover = new(Furniture.SickCover) { Active = false };
    private Bar bar = null!;
    private Wait? seeking;

    public MedicalBed() => Children =
    [
        bedPoint = MedicalRoom.PatientSeat(),
        DoctorPoint = new Node("DoctorSeat") { At = -MedicalRoom.BedToDoctor },
        NursePoint = new Node("NurseSeat") { At = -MedicalRoom.BedToDoctor - MedicalRoom.DoctorToNurse },
    ];

    /// <summary>Where doctor and nurse stand. Both look at the patient.</summary>
    public Node DoctorPoint { get; }

    /// <inheritdoc cref="DoctorPoint"/>
    public Node NursePoint { get; }

    public SeatState seatState { get; set; } = SeatState.Idle;
    public Character? patient { get; private set; }

    /// <summary>Who comes to operate, or does it.</summary>
    public Character? doctor { get; set; }

    public bool NeedsDoctor => patient is not null && doctor is null;

    /// <summary>When the patient was laid here.</summary>
    public double Since { get; private set; }

    /// <summary>A patient is thrown into bed from where he is, or has been in it since before the world opened.</summary>
    public void PutDownPatient(Character sick, Vector3 from)
    {
        (patient, seatState, Since) = (sick, SeatState.Using, Stage.Clock.World.Now);
        sick.Clean();
        sick.OpenCollider(false);
        bedPoint.Add(sick);
        (sick.At, sick.Yaw) = (default, 0);
        sick.PlayAnimation("BedLie");
        sick.FlyToBed(from, bedPoint).Then(() => cover.Active = true);
        seeking = Run(StartSeekDoctor(sick));
    }

    /// <summary>Treats the patient, who thaws while the doctor is at work.</summary>
    public async Routine StartOperation(int kind, float seconds)
    {
        var sick = patient!;
        seeking?.Stop();
        sick.HideEmoji();
        sick.PlayAnimation($"Operation_{kind}_Feedback");
        _ = sick.Tween(seconds, healed => sick.Frost = Theme.Now.FrostOfTheIll * (1 - healed), Ease.Linear);
        await bar.SetBar(0, 1, seconds);
    }

    /// <summary>Lets the patient get up where his doctor has stood.</summary>
    public Character ClearBed()
    {
        var cured = patient!;
        (patient, doctor, cover.Active) = (null, null, false);
        CharacterManager.Instance.Node.Add(cured);
        cured.OpenCollider(true);
        cured.Stand(DoctorPoint.Position, DoctorPoint.Forward);
        return cured;
    }

    protected override void OnStart()
    {
        bedPoint.Add(cover);
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = Position + BarHeight * Vector3.UnitY;
    }

    private async Routine StartSeekDoctor(Character sick)
    {
        await Seconds(float.Lerp(0.5f, 2, Stage.Random.NextSingle()));
        while (true)
        {
            sick.ShowEmoji(EmojiGroupType.SeekDoctor, isBrief: false);
            await Seconds(float.Lerp(6, 9, Stage.Random.NextSingle()));
            sick.HideEmoji();
            await Seconds(float.Lerp(3, 5, Stage.Random.NextSingle()));
        }
    }
}
