namespace Game;

// The looks of a building and its parts, and how a new part comes into sight.
public abstract partial class BuildSceneBase
{
    private const float PopSeconds = 0.66f, FirstSize = 0.6f, BurstDistance = 2, LargestPart = 3;

    private readonly HashSet<Visible> growing = [];

    /// <summary>Recipes of looks that follow one another. Each is made when its turn comes.</summary>
    protected static Func<Node>[] Steps<T>(IEnumerable<T> steps, Func<T, Node> make) => [.. steps.Select<T, Func<Node>>(step => () => make(step))];

    /// <summary>Shows what is new and celebrates it, unless a saved state is being shown again.</summary>
    protected void LevelUpFx(Node part)
    {
        part.Active = true;
        if (!BuildManager.Instance.init) return;
        Stage.NavMesh.Nearest(part.Position, 0); // what people walk round is measured now, while it has its full size
        var lit = new HashSet<Vector3>();
        foreach (var piece in part.FindAll<Visible>().Where(piece => piece.Node.IsLive && IsFurniture(piece)))
        {
            var top = piece.Position + Vector3.UnitY;
            if (lit.Add(Vector3.Truncate(top / BurstDistance))) EffectManager.Instance.GetLevelUpExp(top);
            if (!growing.Add(piece)) continue; // it is celebrated already, and has not its own size just now
            float size = piece.Node.Scale;
            piece.Node.Scale = FirstSize * size;
            piece.ScaleTo(size, PopSeconds, Ease.OutBack).Then(() => growing.Remove(piece));
        }
    }

    // Floors and walls stay where they are.
    private static bool IsFurniture(Visible piece) =>
        ((piece as Scenery)?.Shape ?? (piece as Model)?.Shape)?.Mesh.Positions.TrueForAll(point => point.Length() < LargestPart) == true;
}
