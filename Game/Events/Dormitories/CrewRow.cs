namespace Game;

/// <summary>The places of a house side by side, between the buttons that call a nun back and send one there.</summary>
public sealed class CrewRow : Widget
{
    private const float Gap = 6, Step = 58, Largest = 54;

    public CrewRow(Crew crew, float width)
    {
        float side = MathF.Min(Largest, (width - 2 * (Step + Gap)) / crew.Most - Gap);
        OwnSize = new(width, Step);
        Children =
        [
            new StepButton(Icons.Less, () => crew.Working() > 0, crew.CallBack) { Place = Left(0, Step, Step) },
            new Widget
            {
                Place = Left(Step + 2 * Gap),
                Layout = Row(Gap),
                Children = [.. Enumerable.Range(0, crew.Most).Select(i => new CrewPlace(crew, i) { OwnSize = new(side, side) })],
            },
            Plus = new StepButton(Icons.Plus, () => crew.CanGrow, crew.Send) { Place = Right(0, Step, Step) },
        ];
    }

    /// <summary>Sends one more.</summary>
    public Button Plus { get; }

    /// <summary>One more or one less, and more of them while it is held. Where that is impossible it is pale, but a press may still say why.</summary>
    private sealed class StepButton : HeldButton
    {
        private readonly Func<bool> isPossible;
        private readonly Action step;

        public StepButton(Icon icon, Func<bool> isPossible, Action step) : base(icon)
        {
            (this.isPossible, this.step) = (isPossible, step);
            FirstPause = LevelButton.FirstPause;
        }

        protected override bool CanRepeat => isPossible();

        protected override void Repeat() => step();

        protected override void OnRead()
        {
            base.OnRead();
            (IsGrey, Opacity) = isPossible() ? (false, 1) : (true, 0.45f);
        }
    }
}

/// <summary>A place where one nun can work: she is there, she has nothing to do, nobody is there yet, or the director has to learn more first.</summary>
public sealed class CrewPlace : Image
{
    public CrewPlace(Crew crew, int index) : base(Skins.FreePlate)
    {
        ShownIf = () => index < crew.Places();
        Look = () => IsTaken() ? Skins.SeatPlate : IsLocked() ? Skins.LockedTile : Skins.FreePlate;
        Children =
        [
            new Image(null) { Place = Fill(5, 3, 5, 6), Look = Who, ShownIf = () => !IsLocked() },
            new Image(Icons.Hourglass) { Place = TopRight(-6, -8, 28, 28), ShownIf = () => IsTaken() && crew.IsIdle(index) },
            new Image(Skins.Badge) { Place = TopRight(-6, -6, 22, 22), ShownIf = () => index >= crew.Known() && index < crew.Open },
            new Image(Icons.ShutPadlock) { Place = Top(1, 34, 34), ShownIf = IsLocked },
            new Text(() => IsLocked() ? $"{crew.Locks()[index - crew.Open]}" : "", Styles.Button) { Place = Foot(-4, 28), Align = Align.Centre },
        ];

        bool IsTaken() => index < crew.Working();
        bool IsLocked() => index >= crew.Open && index < crew.Places();
        Icon Who() => !IsTaken() ? Icons.NobodyYet : crew.IsIdle(index) ? Icons.DozingNun : Icons.FairNun;
    }
}
