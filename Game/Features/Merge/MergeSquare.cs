namespace Game;

/// <summary>A square of a merge board. It saves what lies on it.</summary>
public sealed class MergeSquare
{
    private const string Nothing = "-1:0";

    private readonly Saved<string> content;
    private readonly Saved<float> time;

    public MergeSquare(string season, int index, CP_BaseData table)
    {
        (content, time) = (new($"Composite{season}{index}", Nothing), new($"CompositeTime{season}{index}", 0));
        if (content.Value is "" or Nothing) return;
        Piece = Read(table);
        if (Piece is null) Stage.Current.Log.Warn($"{content.Value} lay on square {index} of {season}, and nobody knows what that is.");
        if (Piece is null or { Chain.IsAds: true, SecondsLeft: <= 0 }) Clear();
    }

    public MergePiece? Piece { get; private set; }

    public void Lay(MergePiece piece)
    {
        Piece = piece;
        (content.Value, time.Value) = ($"{piece.Chain.Id}:{piece.Level}", piece.SecondsLeft);
    }

    public void Clear()
    {
        Piece = null;
        (content.Value, time.Value) = (Nothing, 0);
    }

    /// <summary>Time passes, a second or a whole night. What had only so much is gone at its end.</summary>
    public void Pass(float seconds)
    {
        if (Piece is not { SecondsLeft: > 0 } piece) return;
        piece.Age(seconds);
        time.Value = piece.SecondsLeft;
        if (piece.SecondsLeft <= 0) Clear();
    }

    private MergePiece? Read(CP_BaseData table) =>
        content.Value.Split(':') is [var id, var number] && int.TryParse(id, out int chainId) && int.TryParse(number, out int level)
        && table.FindChain(chainId) is { } chain && level >= 0 && level < chain.IconNames.Length
            ? new(chain, level, time.Value)
            : null;
}
