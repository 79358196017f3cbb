namespace Game;

/// <summary>
/// A mat by the roadside. Somebody ill drags himself here, falls down and waits for a cart. For a patient who waits too long a stone stands here for a while.
/// </summary>
public sealed class PatientSeat : Component
{
    private const float
        HasteAtFirst = 0.8f, HasteAtLast = 0.2f, LeastHealth = 0.4f, MostHealth = 0.9f, Patience = 0.4f, Middle = 0.6f, ColourStep = 0.2f,
        TurnSeconds = 0.5f, FallSeconds = 1.2f, SinkSeconds = 1, OverWhoStands = 2, OverWhoLies = 1.2f;

    // Each way to fall ends with the head on the pillow.
    private static readonly float[] FallingYaw = [0, -90, 180];

    private static readonly Colour Red = 0xDF3742, Yellow = 0xEAD729, Green = 0x42D435;

    private Character? patient;
    private Bar? patientBar;
    private Wait? suffering;
    private float usualSpeed, distance, waited;

    public SeatState seatState { get; private set; } = SeatState.Idle;

    /// <summary>Somebody lies here, and nobody is on the way to fetch him.</summary>
    public bool IsWaiting => seatState == SeatState.Using;

    /// <summary>Somebody comes here, more slowly with every step.</summary>
    public async Routine EnterPatient(Character character, Vector3[] way)
    {
        (patient, seatState, usualSpeed) = (character, SeatState.Going, character.speed);
        distance = Vector3.Distance(character.Position, Position);
        var walk = character.LineMove([.. way, Position]);
        character.PlayAnimation($"SickWalk_{Stage.Random.Next(1, 4)}");
        var complaints = Run(Complain(character));
        await walk;
        complaints.Stop();
        character.speed = usualSpeed;
        StandPatient(character);
    }

    /// <summary>Notes that a patient has got here, or has been here since before the world opened.</summary>
    public void StandPatient(Character character)
    {
        (patient, seatState) = (character, SeatState.Using);
        int fall = Stage.Random.Next(FallingYaw.Length);
        character.HideEmoji();
        _ = character.TurnTo(Vector3.Transform(Node.Forward, Turns.FromYaw(FallingYaw[fall])), TurnSeconds);
        character.PlayAnimation($"SickFall_{fall + 1}");
        patientBar = SceneCanvas.Instance.GetPatientBar();
        _ = this.Tween(FallSeconds, fallen => patientBar?.Position = Position + float.Lerp(OverWhoStands, OverWhoLies, fallen) * Vector3.UnitY);
        patientBar.bar.Picture = Skins.Health;
        patientBar.Show();
        float health = float.Lerp(LeastHealth, MostHealth, Stage.Random.NextSingle());
        ShowHealth(health);
        suffering = this.Tween(G.dc.gsd.sceneBase.patientDuration, passed => ShowHealth(health * (1 - (waited = passed))), Ease.Linear)
            .Then(() => Run(PatientDeath(character)));
    }

    /// <summary>After a long wait the patient shows what is missing.</summary>
    public void Call(EmojiType? missing)
    {
        if (!IsWaiting || waited < Patience) return;
        if (missing is { } sign) patient!.ShowEmoji(sign, isBrief: false);
        else patient!.HideEmoji();
    }

    /// <summary>A cart is on its way: from now on he holds out.</summary>
    public void PrepareGotoCar()
    {
        seatState = SeatState.Going;
        suffering?.Stop();
        patient!.HideEmoji();
    }

    /// <summary>Hands the patient over to the cart that has come. The next can have the mat.</summary>
    public Character LeavePatient()
    {
        var leaving = patient!;
        ResetPatientBar();
        (patient, seatState) = (null, SeatState.Idle);
        return leaving;
    }

    protected override void OnUpdate()
    {
        if (seatState != SeatState.Going || patient is not { IsWalking: true }) return;
        float left = Math.Clamp(Vector3.Distance(patient.Position, Position) / distance, 0, 1);
        patient.speed = usualSpeed * float.Lerp(HasteAtLast, HasteAtFirst, left);
    }

    private async Routine Complain(Character character)
    {
        while (true)
        {
            character.ShowEmoji(EmojiGroupType.Sicken);
            await Seconds(float.Lerp(6, 12, Stage.Random.NextSingle()));
        }
    }

    private void ShowHealth(float health)
    {
        patientBar!.SetBar(health);
        patientBar.bar.Tint = health > Middle
            ? Colour.Lerp(Yellow, Green, Math.Min((health - Middle) / ColourStep, 1))
            : Colour.Lerp(Red, Yellow, Math.Max((health - Middle + ColourStep) / ColourStep, 0));
    }

    /// <summary>Lets a dead patient sink into the ground, and puts something up for him.</summary>
    private async Routine PatientDeath(Character dead)
    {
        seatState = SeatState.Arg01;
        dead.HideEmoji();
        ResetPatientBar();
        var grave = new Node { Scale = 0, Children = [Theme.Now.Grave()] };
        Node.Add(grave);
        _ = this.Tween(SinkSeconds, size => grave.Scale = size, Ease.OutBack);
        dead.SetAnimationBool("Dead", true);
        _ = dead.MoveTo(dead.Position - Vector3.UnitY, SinkSeconds, delay: Theme.Now.VigilSeconds).Then(dead.DisPlayCharacter);
        await Seconds(G.dc.gsd.sceneBase.tombStoneDuration);
        grave.Destroy();
        (patient, seatState) = (null, SeatState.Idle);
    }

    private void ResetPatientBar()
    {
        if (patientBar is null) return;
        patientBar.Hide();
        SceneCanvas.Instance.RemovePatientBar(patientBar);
        patientBar = null;
    }
}
