namespace Game;

/// <summary>Birds that hop over the ground. Each stays near a place of its own.</summary>
public class Birds : Component
{
    private readonly (Model Model, Vector3 Home)[] birds;
    private readonly float hopSeconds, height;

    public Birds(Shape bird, IEnumerable<Vector3> homes, float hopSeconds, float height)
    {
        (this.hopSeconds, this.height) = (hopSeconds, height);
        birds = [.. homes.Select(home => (new Model(bird), home))];
        Children = [.. birds.Select(bird => bird.Model)];
    }

    protected override void OnUpdate()
    {
        for (int i = 0; i < birds.Length; i++)
        {
            var (model, home) = birds[i];
            double hops = Stage.Clock.World.Now / hopSeconds + 0.3 * i;
            float jump = Math.Clamp(((float)(hops % 1) - 0.7f) / 0.3f, 0, 1);
            Vector3 from = Place((long)hops + 7 * i), to = Place((long)hops + 7 * i + 1);
            model.At = home + Vector3.Lerp(from, to, jump) + new Vector3(0, height * MathF.Sin(jump * MathF.PI), 0);
            if (jump > 0) model.Node.Face(to - from);
        }
    }

    /// <summary>Where a bird is after so many hops: it goes round in a small star.</summary>
    private static Vector3 Place(long hop) => new(0.8f * MathF.Sin(hop * 2.4f), 0, 0.8f * MathF.Cos(hop * 2.4f));
}
