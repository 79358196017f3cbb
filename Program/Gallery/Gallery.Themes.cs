namespace Play;

// Every world in its own look and at any time of the day: Snow, EmberEvening, BrightNightAfar, HarvestThings, SnowDuskTown, SnowPark5.
public static partial class Gallery
{
    private static readonly (string Name, float Lateness)[] Hours =
        [("Dusk", 0.4f), ("Evening", Daylight.Evening), ("Night", Daylight.Night), ("", Daylight.Noon)];

    private static Action<Stage>? FindTheme(string name)
    {
        var field = typeof(Themes).GetFields(Static)
            .FirstOrDefault(field => field.FieldType == typeof(Theme) && name.StartsWith(field.Name, StringComparison.OrdinalIgnoreCase));
        if (field?.GetValue(null) is not Theme theme) return null;
        var rest = name[field.Name.Length..];
        if (rest.Length > 0 && FindBuilding(rest) is { } work) return stage => WorkIn(stage, theme, work);
        var (hour, lateness) = Array.Find(Hours, hour => rest.StartsWith(hour.Name, StringComparison.OrdinalIgnoreCase));
        return (rest[hour.Length..].ToLowerInvariant(), theme == Themes.Harvest) switch
        {
            ("things", _) => stage => Collect(stage, theme, lateness),
            (var view, true) => FindFair($"Fair{hour}{view}"),
            ("", false) => stage => Visit(stage, theme, lateness, new(-9, 0, 3), size: 13),
            ("afar", false) => stage => Visit(stage, theme, lateness, new(-2, 0, 0), size: 37),
            ("sight", false) => stage => Visit(stage, theme, lateness, new(-46.5f, 0, 10), size: 9.5f, seconds: 120),
            ("corner", false) => stage => Visit(stage, theme, lateness, new(40, 0, 11), size: 10),
            ("town", false) => stage => Complete(stage, theme, lateness),
            _ => null,
        };
    }

    private static void WorkIn(Stage stage, Theme theme, Action<Stage> work)
    {
        stage.Root.Add(new GameManager { Theme = theme });
        theme.Apply(stage);
        work(stage);
    }

    /// <summary>The house in that look, with everything that can be bought.</summary>
    private static void Visit(Stage stage, Theme theme, float lateness, Vector3 place, float size, float seconds = 123)
    {
        BuyEverything(stage, theme, lateness);
        CameraManager.Instance.Active = false;
        (stage.Camera.Target, stage.Camera.Size) = (place, size); // snow and petals fall where one looks
        stage.Play(seconds);
        UIWindown.Instance.Active = GameManager.Instance.mainUI!.Active = false;
    }

    /// <summary>What stands along the streets: gate, lamp, fence, sign, trees and flowers.</summary>
    private static void Collect(Stage stage, Theme theme, float lateness)
    {
        var street = new Area(-60, 60, -2, 2);
        stage.Root.Add(new GameManager { Theme = theme });
        theme.Apply(stage, lateness);
        stage.Root.Add(
        [
            .. theme.Land(new(-17, 17, -15, 15)),
            Garden.Street(street with { Left = -17, Right = 17 }, theme.Paving.Stone, theme.Paving.Kerb, _ => false),
            new Scenery(theme.Gate) { At = new(-4.5f, -0.1f, 0) },
            new Scenery(theme.Lamp) { At = new(-0.6f, -0.14f, 2.6f) }, new Scenery(theme.Lamp) { At = new(3.4f, -0.14f, -2.6f) },
            .. Enumerable.Range(0, 5).Select(i => new Scenery(theme.Fence) { At = new(4 * i - 8, -0.12f, 6.2f) }.Node),
            theme.Tree(new(4.3f, -0.12f, 4.4f), 0, new Random(3)), theme.Tree(new(-1.8f, -0.12f, 8.4f), 1, new Random(2)),
                theme.Tree(new(7.4f, -0.12f, 3.2f), 2, new Random(8)),
            new Scenery(theme.Signpost) { At = new(1.6f, -0.1f, 3.4f) },
            new Sign { At = new(1.6f, 2.1f, 3.4f), Children = [new Image(Skins.Sand) { OwnSize = new(104, 96),
                Children = [new Image(Icons.Find("Churches")!) { Place = Place.Centre(0, 3, 68, 68) }] }] },
            new Scenery(theme.Bush) { At = new(-1.6f, -0.1f, -3.6f) }, new Scenery(theme.FlowerBed) { At = new(1, -0.1f, -3.9f) },
            theme.Air(),
        ]);
        (stage.Camera.Target, stage.Camera.Size) = (new(0, 1, 1.2f), 6.4f);
        stage.Play(seconds: 8);
    }

    /// <summary>What visitors wear when they come into a world, and what they leave in.</summary>
    public static void Wardrobe(Stage stage)
    {
        (Theme Theme, Colour Ground, string Icon, string Coming)[] worlds =
            [(Themes.Snow, Garden.Snow, "WorldCard1", "ShiverWalk"), (Themes.Bright, 0x93C66B, "WorldCard2", "Walk"),
                (Themes.Ember, Garden.Rock, "WorldCard3", "Walk")];
        Themes.Bright.Daylight.Shine(stage.Drawables.Light, 0.25f);
        for (int row = 0; row < worlds.Length; row++)
        {
            var (theme, ground, icon, coming) = worlds[row];
            var middle = Along(0, row);
            float behind = row == 0 ? 6 : 0;
            stage.Root.Add(new Scenery(mesh => mesh.Box(new(0, -0.3f, behind / 2), new(24, 0.3f, 5.8f + behind), ground, 0.05f)) { At = middle, Yaw = -45 });
            stage.Root.Add(new Scenery(mesh => mesh.Box(new(0, -0.02f, 0), new(24, 0.05f, 2.3f), theme.Paving.Stone, 0.02f)) { At = middle, Yaw = -45 });
            stage.Root.Add(new Scenery(theme.Signpost) { At = Along(0, row - 0.16f) });
            stage.Root.Add(new Sign { At = Along(0, row - 0.16f) + new Vector3(0, 2.1f, 0),
                Children = [new Image(Skins.Sand) { OwnSize = new(120, 112), Children = [new Image(Icons.Find(icon)!) { Place = Place.Centre(0, 2, 88,
                88) }] }] });
            foreach (int side in (int[])[-1, 1]) stage.Root.Add(new Scenery(theme.Lamp) { At = Along(side * 7.1f, row - 0.3f) });
            for (int i = 0; i < 5; i++)
            {
                var look = Bodies.Find(CharacterType.Civilian, i, i + row, isChild: i is 2 or 4);
                float size = i is 2 or 4 ? 0.78f : 1;
                var before = Walker(Bodies.Dress(look.Head, theme.Arriving(look)!), coming, Along(1.12f * i - 5.9f, row), size);
                if (theme == Themes.Snow) before.Tint = new(0x9C, 0xD6, 0xF7, 50);
                var after = Walker(Bodies.Dress(theme == Themes.Bright ? look.Head : look.Bare!, theme.Leaving(look)!), "HappyWalk",
                    Along(1.12f * i + 1.5f, row), size);
                foreach (var prop in theme.Worn.Everybody) Wear(after, prop);
                if (theme == Themes.Bright) Wear(after, PropName.Wings);
            }
        }
        (stage.Camera.Target, stage.Camera.Size) = (Along(0, 0.95f) + new Vector3(0, 1.22f, 0), 5.85f);
        stage.Play(seconds: 1);

        static Vector3 Along(float across, float row) => (across * new Vector3(1, 0, 1) + (row - 1) * 5.8f * new Vector3(1, 0, -1)) / 1.414f;

        Figure Walker(Limb[] body, string motion, Vector3 at, float size)
        {
            var walker = new Figure(Motions.Idle) { Limbs = body, At = at, Yaw = 118, Node = { Scale = size } };
            stage.Root.Add(walker);
            walker.Show(Motions.Find(motion), at.X * 0.37f % 1 + 1);
            return walker;
        }

        static void Wear(Figure body, PropName prop) =>
            body.Bone(prop == PropName.Wings ? Bodies.Trunk : Bodies.Head)
                .Add(new Model(Props.Find(prop).Shape) { Opacity = prop == PropName.Wings ? 1 : 0.9f });
    }
}
