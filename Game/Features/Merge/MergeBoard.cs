namespace Game;

/// <summary>The counter of a merge event. What can be joined with the piece under the finger lights up.</summary>
public sealed class MergeBoard : Image
{
    public const int Columns = 5, Rows = 4;
    public const float Cell = 111;

    private const float Edge = 16, Gap = 6;

    private readonly Square[] squares;
    private Square? carried;

    public MergeBoard(MergeEvent game) : base(game.Season.Board)
    {
        OwnSize = new(Columns * (Cell + Gap) - Gap + 2 * Edge, Rows * (Cell + Gap) - Gap + 2 * Edge + 6);
        Children =
        [
            new Widget
            {
                Place = Fill(Edge, Edge, Edge, Edge + 6),
                Layout = Grid(Columns, Gap),
                Children = [.. squares = [.. Enumerable.Range(0, Columns * Rows).Select(i => new Square(this, game, i))]],
            },
        ];
    }

    /// <summary>Two pieces have become one on that square.</summary>
    public void Cheer(int index)
    {
        var square = squares[index];
        square.Pop();
        var ring = square.Node.Add(new Image(Icons.Ring) { Place = Centre(0, 0, 120, 120), IsGhost = true, Tint = Palette.Sun });
        ring.Tween(0.4f, share => (ring.Node.Scale, ring.Opacity) = (0.5f + 1.1f * Ease.Out(share), 1 - share)).Then(ring.Destroy);
        square.Sparkle(reach: 78);
    }

    /// <summary>Where on the screen a square is.</summary>
    public Vector2 PointOf(int index) => squares[index].ScreenPoint;

    /// <summary>One square, and what lies on it.</summary>
    private sealed class Square : Image
    {
        private const float PieceSide = 96, BreathSeconds = 1.4f;

        private readonly MergeBoard board;
        private readonly MergeEvent game;
        private readonly int index;
        private readonly Image piece;
        private float size = 1;

        public Square(MergeBoard board, MergeEvent game, int index) : base(game.Season.Cells[(index / Columns + index) % 2])
        {
            (this.board, this.game, this.index) = (board, game, index);
            OwnSize = new(Cell, Cell);
            Clicked = () => game.Take(index);
            DragBegun = Lift;
            DragEnded = () => board.carried = null;
            Dropped = from =>
            {
                if (from is Square other) game.Move(other.index, index);
            };
            Look = () => Invites ? Skins.Inviting : Piece?.IsTop == true ? Skins.ChosenTile : game.Season.Cells[(index / Columns + index) % 2];
            Children =
            [
                piece = new Image(null)
                {
                    Place = Centre(0, 1, PieceSide, PieceSide),
                    Look = () => board.carried == this ? null : Piece?.Picture,
                    IsGhost = true,
                },
                new Text(Amount, Styles.Amount) { Place = BottomRight(6, -4, Cell - 36), Align = Align.Right },
                new Image(Icons.Ad) { Place = BottomLeft(-4, -2, 44, 44), IsGhost = true, ShownIf = () => Piece?.NeedsFilm == true },
                new Image(Skins.TimeTag)
                {
                    Place = Top(4, 76, 28),
                    ShownIf = () => Piece?.SecondsLeft > 0,
                    Children = [new Text(SayTime, Styles.Time) { Place = Fill(4, 0, 4, 1), Align = Align.Centre }],
                },
            ];
        }

        private MergePiece? Piece => game.At(index);
        private bool Invites => board.carried is { } other && other != this && Piece is { } own && own.Joins(other.Piece);

        public void Pop() => piece.Tween(0.3f, share => size = 0.3f + 0.7f * share, Ease.OutBack);

        protected override bool TakesDrag(Vector2 way) => Piece is { NeedsFilm: false, IsTop: false };

        // What waits to be taken breathes.
        protected override void OnUpdate() =>
            piece.Node.Scale = size * (Piece?.IsTop == true ? 1 + 0.05f * MathF.Sin((float)(Stage.Clock.Real.Now / BreathSeconds % 1) * MathF.Tau) : 1);

        private Phrase SayTime() => GameTimeManager.GetTimeWithMinute(Piece?.SecondsLeft ?? 0);
        private Phrase Amount() => Piece?.Gift is { } gift ? Texts.Amount(gift.eType, gift.GetCurrency()) : "";

        private void Lift()
        {
            if (Piece is not { } lifted) return;
            board.carried = this;
            Stage.Screen.Carry(new Image(lifted.Picture) { OwnSize = new(1.2f * PieceSide, 1.2f * PieceSide), Angle = 6 });
        }
    }
}
