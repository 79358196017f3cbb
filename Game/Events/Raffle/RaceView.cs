namespace Game;

/// <summary>The race as one sees it from the fence, and everybody pulls his name behind him: over his head it would hide his neighbour.</summary>
public sealed class RaceView : Showcase
{
    private const float HalfHeight = 4.6f;

    private readonly RaceTrack track;

    public RaceView(Race race) : this(race, new RaceTrack(race.PlaceOf)) { }

    private RaceView(Race race, RaceTrack track) : base(track, height: 0.36f, HalfHeight, Turns.FromYaw(135))
    {
        this.track = track;
        Children = [.. Enumerable.Range(0, race.Racers.Count).Select(racer => new Label(this, race, racer))];
    }

    public bool IsRunning { init => track.IsRunning = value; }

    /// <summary>A name and, once they are under way, the place and the points.</summary>
    private sealed class Label : Image
    {
        private readonly RaceView view;
        private readonly int racer;

        public Label(RaceView view, Race race, int racer) : base(race.Racers[racer].IsUser ? Skins.OwnName : Skins.Counter)
        {
            (this.view, this.racer) = (view, racer);
            IsGhost = true;
            Children =
            [
                new Image(null)
                {
                    Place = Left(-12, 40, 40),
                    Look = () => Icons.Place(race.PlaceOf(racer)),
                    ShownIf = () => view.track.IsRunning,
                    Children = [new Text(() => $"{race.PlaceOf(racer)}", Styles.Badge) { Place = Centre(0, 1, 30), Align = Align.Centre }],
                },
                new Image(Skins.Rope) { Place = Right(-22, 24, 5) },
                new Text(() => race.Racers[racer].IsUser ? Texts.You() : Texts.PlayerName(race.Racers[racer].Robot.Name), Styles.Badge)
                {
                    Place = Fill(30, 0, 38, 1),
                    Align = Align.Left,
                },
                new Text(() => $"{race.Racers[racer].Points}", Styles.Time) { Place = Right(8, 32), Align = Align.Right, ShownIf = () => view.track.IsRunning },
            ];
        }

        protected override void OnRead()
        {
            base.OnRead();
            Place = BottomLeft(0, 0, 200, 30) with { Pivot = new(1, 0.5f), Offset = view.Camera.ToScreen(view.track.Tail(racer)) };
        }
    }
}
