namespace Game;

/// <summary>The counter of a merge event. What can be joined with the piece under the finger lights up.</summary>
public sealed class MergeBoard : Image
{
    public const float Cell = 111;

    private const float Edge = 16, Gap = 6, PieceSide = 96;

    private readonly MergeEvent game;
    private readonly Square[] squares;
    private Square? carried;

    /// <param name="take">Told what has been pressed that is finished.</param>
    public MergeBoard(MergeEvent game, Action<MergeSquare> take) : base(game.Season.Board)
    {
        this.game = game;
        OwnSize = new(MergeEvent.Columns * (Cell + Gap) - Gap + 2 * Edge, MergeEvent.Rows * (Cell + Gap) - Gap + 2 * Edge + 6);
        Children =
        [
            new Widget
            {
                Place = Fill(Edge, Edge, Edge, Edge + 6),
                Layout = Grid(MergeEvent.Columns, Gap),
                Children = [.. squares = [.. game.Squares.Select((place, i) => new Square(this, place, game.Season.Cells[(i / MergeEvent.Columns + i) % 2],
                    take))]],
            },
            FirstTwo = new Widget { Place = TopLeft(Edge, Edge, 2 * Cell + Gap, Cell), IsGhost = true },
            FirstMove = new MovingSpot(),
            new FirstDelivery(this),
        ];
    }

    /// <summary>Where the two things of the lesson lie.</summary>
    public Widget FirstTwo { get; }

    /// <summary>A spot that goes from the one thing to the other, to show how they are joined.</summary>
    public Widget FirstMove { get; }

    /// <summary>Where on the screen a square is.</summary>
    public Vector2 PointOf(MergeSquare place) => Array.Find(squares, square => square.Content == place)!.ScreenPoint;

    /// <summary>Lets what has just come onto the board fly in from a point.</summary>
    public void Receive(Vector2 from)
    {
        foreach (var square in squares) square.Receive(from);
    }

    private static Place SpotOf(float column, int row = 0) => TopLeft(Edge + column * (Cell + Gap), Edge + row * (Cell + Gap), Cell, Cell);

    // What does not go together stays apart, and the piece returns by itself.
    private void Drop(Square from, Square to)
    {
        if (!game.Join(from.Content, to.Content)) return;
        AudioManager.Instance.PlayTheClip($"{game.Name}Composite");
        Haptics.Instance.Selection();
        to.Cheer();
        Receive(to.ScreenPoint);
    }

    /// <summary>One square, and what lies on it.</summary>
    private sealed class Square : Image
    {
        private const float BreathSeconds = 1.4f, GlideSeconds = 0.18f;

        private readonly MergeBoard board;
        private readonly Image piece;
        private MergePiece? known;
        private float size = 1;
        private bool isHeld, isComing;

        public Square(MergeBoard board, MergeSquare content, Skin cloth, Action<MergeSquare> take) : base(cloth)
        {
            (this.board, Content) = (board, content);
            OwnSize = new(Cell, Cell);
            Pressed = () => isHeld = true;
            Released = () => isHeld = false;
            Clicked = () => take(content);
            Meaning = () => Piece is { } thing ? NameOf(thing) : "";
            DragBegun = Lift;
            DragEnded = PutDown;
            Dropped = from =>
            {
                if (from is Square other) board.Drop(other, this);
            };
            Look = () => Invites ? Skins.Inviting : Piece?.CanBeTaken == true ? Skins.ChosenTile : cloth;
            Children =
            [
                piece = new Image(null)
                {
                    Place = Centre(0, 1, PieceSide, PieceSide),
                    Look = () => isComing || board.carried == this ? null : Piece?.Picture,
                    IsGhost = true,
                },
                new Text(Amount, Styles.Amount) { Place = BottomRight(6, -4, Cell - 36), Align = Align.Right },
                new Image(null)
                {
                    Place = BottomLeft(-4, -2, 44, 44),
                    Look = () => AdsManager.Sign,
                    IsGhost = true,
                    ShownIf = () => Piece?.Chain.IsAds == true,
                },
                new Image(Skins.TimeTag)
                {
                    Place = Top(4, 76, 28),
                    ShownIf = () => Piece?.SecondsLeft > 0,
                    Children = [new Text(SayTime, Styles.Time) { Place = Fill(4, 0, 4, 1), Align = Align.Centre }],
                },
            ];
        }

        public MergeSquare Content { get; }

        private MergePiece? Piece => Content.Piece;
        private bool Invites => board.carried is { Piece: { } other } && Piece?.Joins(other) == true;

        /// <summary>Two pieces have become one here.</summary>
        public void Cheer()
        {
            known = Piece;
            piece.Tween(0.3f, share => size = 0.3f + 0.7f * share, Ease.OutBack);
            var ring = Node.Add(new Image(Icons.Ring) { Place = Centre(0, 0, 120, 120), IsGhost = true, Tint = Palette.Sun });
            ring.Tween(0.4f, share => (ring.Node.Scale, ring.Opacity) = (0.5f + 1.1f * Ease.Out(share), 1 - share)).Then(ring.Destroy);
            this.Sparkle(reach: 78);
        }

        public void Receive(Vector2 from)
        {
            if (Piece is null || Piece == known) return;
            known = Piece;
            Glide(from, 0.4f);
        }

        protected override bool TakesDrag(Vector2 way) => Piece is { Chain.IsAds: false };
        protected override void OnEnable() => known = Piece;

        // What waits to be taken breathes. What is pressed, or would be joined now, comes towards the finger.
        protected override void OnUpdate()
        {
            if (Piece is null) known = null;
            bool isNear = isHeld || (Invites && Stage.Screen.Target == this);
            piece.Node.Scale = size * (isNear ? 1.15f
                : Piece?.CanBeTaken == true ? 1 + 0.05f * MathF.Sin((float)(Stage.Clock.Real.Now / BreathSeconds % 1) * MathF.Tau) : 1);
        }

        private Phrase SayTime() => GameTimeManager.GetTimeWithMinute(Piece?.SecondsLeft ?? 0);

        private string NameOf(MergePiece thing) =>
            thing.Chain.IsNormalReward ? Texts.NameOf(board.game.RewardOf(thing).ResourcesType) : Texts.Of(thing.NameKey);

        private Phrase Amount()
        {
            if (Piece is not { Chain.IsNormalReward: true } gift) return "";
            var reward = board.game.RewardOf(gift);
            return Texts.Amount(reward.ResourcesType, reward.GetResourcesCurrency());
        }

        private void Lift()
        {
            if (Piece is not { } lifted) return;
            if (lifted.IsTop)
            {
                ToastManager.Show(Texts.JustPressIt());
                return;
            }
            board.carried = this;
            Stage.Screen.Carry(new Image(lifted.Picture) { OwnSize = new(1.2f * PieceSide, 1.2f * PieceSide), Angle = 6 });
        }

        // It is still there unless it has become a part of something else. Then a surprise may already be on its way to where it lay.
        private void PutDown()
        {
            if (board.carried != this) return;
            board.carried = null;
            if (Piece is not null && !isComing) Glide(Stage.Input.Pointer, 1.2f);
        }

        // Comes from somewhere, and takes its own size on the way.
        private void Glide(Vector2 from, float sizeThere)
        {
            if (Piece is not { } gliding) return;
            isComing = true;
            var flying = board.Node.Add(new Image(gliding.Picture) { Place = BottomLeft(0, 0, PieceSide, PieceSide) with { Pivot = new(0.5f) },
                IsGhost = true });
            flying.Offset = board.FromScreen(from);
            flying.Node.Scale = sizeThere;
            flying.ScaleTo(1, GlideSeconds);
            flying.SlideTo(board.FromScreen(ScreenPoint), GlideSeconds, Ease.Out).Then(() =>
            {
                flying.Destroy();
                isComing = false;
            });
        }
    }

    private sealed class MovingSpot : Widget
    {
        private const float WaySeconds = 1.6f;

        public MovingSpot() => (Place, IsGhost) = (SpotOf(0), true);

        protected override void OnUpdate() =>
            Place = SpotOf(Ease.InOut(MathF.Min((float)(Stage.Clock.Real.Now / WaySeconds % 1) * 1.5f, 1)));
    }

    /// <summary>A finger at the first thing that is to be delivered, until one has been.</summary>
    private sealed class FirstDelivery : Widget
    {
        private readonly MergeBoard board;

        public FirstDelivery(MergeBoard board)
        {
            this.board = board;
            IsGhost = true;
            Children = [new TaskFinger(() => Find() >= 0)];
        }

        protected override void OnRead()
        {
            int index = Math.Max(Find(), 0);
            Place = SpotOf(index % MergeEvent.Columns, index / MergeEvent.Columns);
        }

        private int Find() =>
            board.game.Delivered > 0 ? -1 : Array.FindIndex(board.game.Squares, static square => square.Piece is { } piece && MergeEvent.IsDelivery(piece));
    }
}
