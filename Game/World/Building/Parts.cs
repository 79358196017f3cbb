namespace Game;

/// <summary>What many things are made of, and how it is set down where it belongs.</summary>
public static class Parts
{
    private const float HalfDiagonal = 0.7071f;

    extension(MeshBuilder mesh)
    {
        /// <summary>Builds a part around its own origin, then stretches, turns (in degrees) and moves it.</summary>
        public void Put(Vector3 at, Action part, float yaw = 0, float pitch = 0, float roll = 0, Vector3? size = null)
        {
            var before = mesh.Placement;
            mesh.Placement = Matrix4x4.CreateScale(size ?? Vector3.One)
                * Matrix4x4.CreateFromYawPitchRoll(float.DegreesToRadians(yaw), float.DegreesToRadians(pitch), float.DegreesToRadians(roll))
                * Matrix4x4.CreateTranslation(at) * before;
            part();
            mesh.Placement = before;
        }

        /// <summary>A box with sharp edges and no bottom, for things of which there are hundreds.</summary>
        public void Block(Vector3 foot, Vector3 size, Colour colour) => mesh.Put(foot, () => mesh.Put(Vector3.Zero, () =>
        {
            mesh.Lathe(Vector3.Zero, [(HalfDiagonal, 0), (HalfDiagonal, 1)], colour, 4, smooth: false);
            mesh.Lathe(Vector3.Zero, [(HalfDiagonal, 1), (0, 1)], colour.Lighter(1.08f), 4, smooth: false);
        }, yaw: 45), size: size);

        /// <summary>A profile turned round the vertical axis in stripes of two colours, as tents are sewn.</summary>
        public void Stripes(Vector3 foot, (float Radius, float Height)[] profile, int count, Colour first, Colour second, Vector3? size = null) =>
            mesh.Put(foot, () =>
            {
                for (int i = 0; i < count; i++)
                    mesh.Put(Vector3.Zero, () => mesh.Lathe(Vector3.Zero, profile, i % 2 == 0 ? first : second, 1, share: 1f / count), yaw: 360f / count * i);
            }, size: size);

        /// <summary>A star with five points that looks back and forth.</summary>
        public void Star(Vector3 middle, float radius, Colour colour)
        {
            for (int i = 0; i < 5; i++)
                mesh.Put(middle, () => mesh.Lathe(Vector3.Zero, [(0.46f, 0), (0.2f, 0.58f), (0, 1)], colour, 4, smooth: false), roll: 72 * i,
                    size: new(radius, radius, 0.4f * radius));
        }

        /// <summary>A barrel with two hoops and a lid.</summary>
        public void Cask(Vector3 foot, float radius, float height, Colour wood, Colour hoops)
        {
            mesh.OpenCask(foot, radius, height, wood, hoops, depth: 0.05f * height);
            mesh.Lathe(foot + new Vector3(0, 0.95f * height, 0), [(0.72f * radius, 0), (0, 0.01f)], wood.Lighter(0.9f), 12);
        }

        /// <summary>A cask without a lid. One looks into it so far.</summary>
        public void OpenCask(Vector3 foot, float radius, float height, Colour wood, Colour hoops, float depth)
        {
            float end = 0.83f * radius, inside = 0.72f * radius;
            mesh.Lathe(foot, [(end, 0), (0.96f * radius, 0.25f * height), (radius, 0.5f * height), (0.96f * radius, 0.75f * height), (end, height),
                (inside, height), (inside, height - depth)], wood, 14);
            foreach (float hoop in (float[])[0.14f, 0.74f])
                mesh.Lathe(foot + new Vector3(0, hoop * height, 0), [(0.9f * radius, 0), (0.98f * radius, 0.01f * height), (0.98f * radius, 0.11f * height),
                    (0.9f * radius, 0.12f * height)], hoops, 14);
        }

        /// <summary>A thick ring that lies flat.</summary>
        public void Hoop(Vector3 middle, float radius, float thickness, Colour colour, int segments = 20)
        {
            const int Sides = 8;

            var profile = new (float, float)[Sides + 1];
            for (int i = 0; i <= Sides; i++)
                profile[i] = (radius + thickness * MathF.Cos(i * MathF.Tau / Sides), thickness * MathF.Sin(i * MathF.Tau / Sides));
            mesh.Lathe(middle, profile, colour, segments);
        }

        /// <summary>A coin that lies flat.</summary>
        public void Coin(Vector3 at, Colour colour) => mesh.Lathe(at, [(0.11f, 0), (0.11f, 0.035f), (0.08f, 0.045f), (0, 0.045f)], colour, 10);

        /// <summary>A rubber duck that looks ahead. Wherever there is warm water there is one.</summary>
        public void Duck()
        {
            mesh.Put(new(0, 0.1f, 0), () => mesh.Ball(Vector3.Zero, 0.2f, 0xFFD43B, 0.75f, 12), size: new(1, 1, 1.25f));
            mesh.Put(new(0, 0.2f, -0.22f), () => mesh.Lathe(Vector3.Zero, [(0.08f, 0), (0, 0.14f)], 0xFFD43B, 7), pitch: -40);
            mesh.Ball(new(0, 0.34f, 0.12f), 0.145f, 0xFFD43B, 1, 12);
            mesh.Put(new(0, 0.31f, 0.26f), () => mesh.Ball(Vector3.Zero, 0.07f, 0xF2822E, 0.5f, 8), size: new(1.1f, 1, 1.2f));
            foreach (int side in (int[])[-1, 1])
            {
                mesh.Ball(new(side * 0.075f, 0.38f, 0.225f), 0.026f, Palette.Ink, 1.2f, 6);
                mesh.Ball(new(side * 0.17f, 0.14f, -0.04f), 0.09f, 0xF7BE2A, 0.8f, 8);
            }
        }

        /// <summary>A fir. One of size 1 is 2.4 high.</summary>
        public void Fir(Vector3 foot, float size, Colour needles, Colour? snow = null)
        {
            mesh.Lathe(foot, [(0.13f * size, 0), (0.1f * size, 0.5f * size)], Palette.Wood, 8);
            for (int i = 0; i < 4; i++)
            {
                float wide = (0.74f - 0.15f * i) * size;
                var at = foot + new Vector3(0, (0.36f + 0.42f * i) * size, 0);
                mesh.Lathe(at, [(0, 0), (wide, 0.03f), (0, 0.78f * size)], needles.Lighter(1 + 0.06f * i), 10, smooth: false);
                if (snow is { } white) mesh.Lathe(at + new Vector3(0, 0.3f * size, 0), [(wide * 0.66f, 0), (0, 0.52f * size)], white, 10, smooth: false);
            }
        }

        /// <summary>Little lights at the tips of a fir of that size.</summary>
        public void FairyLights(float size)
        {
            Colour[] lights = [new Colour(0xFF, 0xCF, 0x4A).Shining, new Colour(0xFF, 0x5A, 0x4A).Shining, new Colour(0x5F, 0xD0, 0xF5).Shining];
            for (int tier = 0; tier < 4; tier++)
                for (int i = 0; i < 10 - 2 * tier; i++)
                    mesh.Put(new(0, (0.4f + 0.42f * tier) * size, 0), () =>
                        mesh.Ball(new(0, 0, (0.72f - 0.15f * tier) * size), 0.075f, lights[(i + tier) % 3], 1.15f, 8),
                            yaw: 360f / (10 - 2 * tier) * (i + 0.5f * tier));
        }

        /// <summary>Cloth that hangs in folds along X from its upper edge down.</summary>
        public void Curtain(Vector3 top, float width, float height, Colour colour)
        {
            int folds = Math.Max(2, (int)(width / 0.24f));
            for (int i = 0; i < folds; i++)
                mesh.Box(top + new Vector3((i + 0.5f) * width / folds - width / 2, -height, i % 2 * 0.05f), new(1.15f * width / folds, height, 0.12f),
                    i % 2 == 0 ? colour : colour.Lighter(0.86f), 0.05f);
        }
    }
}
