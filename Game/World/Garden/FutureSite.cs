namespace Game;

/// <summary>Where a building will stand one day: staked out, with one thing that tells what it will be.</summary>
public sealed class FutureSite : Component, ITappable
{
    private const float PromiseSize = 1.5f;

    private readonly int building;

    public FutureSite(BuildingFacts building, Site site)
    {
        this.building = building.Id;
        var (width, depth) = (site.Width, site.Depth);
        Node.Attach(new Collider(new(width, 0.5f, depth)));
        Children =
        [
            Ground(width, depth),
            new Scenery(site.Promise) { At = new(width / 4, -0.1f, -depth / 8), Yaw = 200, Node = { Scale = PromiseSize } },
            new Scenery(Theme.Now.Signpost) { At = new(0, -0.1f, -depth / 2 - 0.6f) },
            new Sign
            {
                At = new(0, 2.1f, -depth / 2 - 0.6f),
                Children = [new Image(Skins.Sand)
                {
                    OwnSize = new(104, 96),
                    Children = [new Image(Icons.Find(building.Name)!) { Place = Centre(0, 3, 68, 68), Opacity = 0.85f }],
                }],
            },
        ];
    }

    public bool Tap()
    {
        if (UpgradeManager.Instance.BuildingDic.ContainsKey(building)) GameManager.Instance.OpenUpgradeUIByRay(building);
        else ToastManager.Show(Texts.ComeBackLater());
        return true;
    }

    private static Scenery Ground(float width, float depth) => new(mesh =>
    {
        var random = new Random((int)(7 * width + depth));
        mesh.Box(new(0, -0.16f, 0), new(width, 0.08f, depth), 0xC9D69C, 0.04f);
        for (float x = -width / 2 + 1; x < width / 2 - 0.7f; x += 1.5f)
            for (float z = -depth / 2 + 1; z < depth / 2 - 0.7f; z += 1.5f)
                if (random.NextSingle() < 0.14f) mesh.Tile(new(x, -0.1f, z), 1.4f, 0.05f, Palette.Marble.Lighter(0.96f));
        foreach (int i in (int[])[-1, 1])
            foreach (int j in (int[])[-1, 1])
            {
                mesh.Box(new(i * width / 2, -0.1f, j * depth / 2), new(0.14f, 0.8f, 0.14f), Palette.LightWood, 0.02f);
                mesh.Ball(new(i * width / 2, 0.74f, j * depth / 2), 0.1f, Palette.Gold, 1, 8);
            }
        foreach (int side in (int[])[-1, 1])
        {
            mesh.Box(new(0, 0.5f, side * depth / 2), new(width, 0.05f, 0.05f), Palette.LightWood, 0.01f);
            mesh.Box(new(side * width / 2, 0.5f, 0), new(0.05f, 0.05f, depth), Palette.LightWood, 0.01f);
        }
        for (int i = 0; i < 6; i++)
            mesh.Box(new(-width * 0.28f, -0.1f + i / 3 * 0.14f, depth * 0.22f + i % 3 * 0.26f), new(2.2f, 0.13f, 0.22f), Palette.LightWood, 0.02f); // planks
        for (int i = 0; i < 10; i++)
            mesh.Box(new(-width * 0.36f + i % 4 * 0.46f + i / 4 * 0.2f, -0.1f + i / 4 * 0.24f, -depth * 0.28f),
                new(0.42f, 0.22f, 0.5f), 0xE9DCC4, 0.03f); // stones
    });
}
