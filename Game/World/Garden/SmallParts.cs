namespace Game;

/// <summary>Things of which there are thousands, made of as few triangles as the eye lets pass.</summary>
public static class SmallParts
{
    private const float Bevel = 0.03f, HalfDiagonal = 0.7071f;

    private static readonly Matrix4x4 Square = Matrix4x4.CreateRotationY(MathF.PI / 4);

    extension(MeshBuilder mesh)
    {
        /// <summary>A flat square stone whose edges catch the light.</summary>
        public void Tile(Vector3 foot, float side, float height, Colour colour)
        {
            var before = mesh.Placement;
            mesh.Placement = Square * Matrix4x4.CreateTranslation(foot) * before;
            float outer = HalfDiagonal * side, inner = outer - Bevel;
            mesh.Lathe(Vector3.Zero, [(outer, 0), (inner, height)], colour.Lighter(1.08f), 4, smooth: false);
            mesh.Lathe(Vector3.Zero, [(inner, height), (0, height)], colour.Lighter(1.04f), 4, smooth: false);
            mesh.Placement = before;
        }

        /// <summary>A little ball.</summary>
        public void Bud(Vector3 middle, float radius, Colour colour, int segments = 5) =>
            mesh.Lathe(middle, [(0, -radius), (0.9f * radius, -0.3f * radius), (0.8f * radius, 0.5f * radius), (0, radius)], colour, segments);

        /// <summary>So many of them strewn over a circle, as apples lie in a basket, in these colours by turns.</summary>
        public void Strew(Vector3 middle, float circle, int count, float radius, params Colour[] colours)
        {
            for (int i = 0; i < count; i++)
            {
                float far = circle * MathF.Sqrt((i + 0.5f) / count), turn = 2.4f * i;
                mesh.Bud(middle + far * new Vector3(MathF.Cos(turn), 0, MathF.Sin(turn)), radius, colours[i * 3 % 7 % colours.Length]);
            }
        }

        public void Flower(Vector3 at, Colour petals)
        {
            mesh.Lathe(at, [(0.02f, 0), (0.012f, 0.2f)], Palette.Green, 3);
            mesh.Bud(at + new Vector3(0, 0.24f, 0), 0.1f, petals);
        }
    }
}
