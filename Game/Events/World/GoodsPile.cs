namespace Game;

/// <summary>Goods that stand beside and on each other. One sees from afar how much there is.</summary>
public sealed class GoodsPile : Component
{
    private readonly Model[] pieces;

    /// <summary>Each layer is a little smaller than the one below.</summary>
    public GoodsPile(Goods goods, int across, int deep, int layers)
    {
        pieces = [.. Places(goods.Room, across, deep, layers).Select((at, i) => new Model(goods.Piece) { At = at, Yaw = i * 37 % 3 * 4 - 4 })];
        Children = [.. pieces];
    }

    /// <summary>From 0 to 1. The first piece comes with the first goods, the last when there is no more room.</summary>
    public float Fill
    {
        get;
        set
        {
            field = value;
            for (int i = 0; i < pieces.Length; i++) pieces[i].Active = i < MathF.Ceiling(value * pieces.Length);
        }
    } = 1;

    private static IEnumerable<Vector3> Places(Vector3 room, int across, int deep, int layers)
    {
        for (int layer = 0; layer < layers; layer++, across--)
            for (int row = 0; row < deep; row++)
                for (int i = 0; i < across; i++)
                    yield return room * new Vector3(i - (across - 1) / 2f, layer, row - (deep - 1) / 2f);
    }
}
