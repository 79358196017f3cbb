namespace Game;

/// <summary>Where a card lies.</summary>
internal readonly record struct Spot(Vector2 At, float Scale, float Angle);

/// <summary>How cards lie over an open chest: a few as a fan, many in rows, for which the chest makes room.</summary>
internal sealed class CardSpread(int count)
{
    private const int MostInFan = 4, MostInRow = 6;
    private const float Wide = 168, Gap = 116, RowHeight = 148, SmallScale = 0.68f;

    private readonly int rows = Math.Max((count + MostInRow - 1) / MostInRow, 1);

    public Vector2 ChestPlace => new(0, -325 - 90 * (rows - 1));

    private int InRow => (count + rows - 1) / rows;

    public Spot this[int index]
    {
        get
        {
            if (count <= MostInFan)
            {
                float fromMiddle = index - (count - 1) / 2f;
                return new(new(Wide * fromMiddle, -64 - 16 * fromMiddle * fromMiddle), 1, -6 * fromMiddle);
            }
            var (row, place) = Math.DivRem(index, InRow);
            int here = Math.Min(InRow, count - row * InRow);
            return new(new(Gap * (place - (here - 1) / 2f), (rows > 1 ? 0 : -64) - RowHeight * row), SmallScale, 0);
        }
    }
}
