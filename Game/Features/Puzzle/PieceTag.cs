namespace Game;

/// <summary>What one gets for a card that one has already.</summary>
public sealed class PieceTag : Image
{
    public PieceTag(int pieces) : base(Skins.TimeTag)
    {
        OwnSize = new(96, 38);
        Place = TopLeft(-14, -14);
        IsGhost = Floats = true;
        Children =
        [
            new Image(Icons.PuzzleExchangePiece) { Place = Left(-4, 44, 44) },
            new Text($"+{pieces}", Styles.Time) { Place = Fill(40, 0, 8, 1), Align = Align.Centre },
        ];
    }
}
