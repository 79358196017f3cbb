namespace Play;

// What is collected: directors, chests, cards and small things.
public static partial class Gallery
{
    /// <summary>All who lead a building, on the carpets of their houses.</summary>
    [Wide]
    public static void DirectorRow(Stage stage)
    {
        const float Apart = 2.14f;

        (stage.Camera.Target, stage.Camera.Size) = (new(0, 0, 0), 7.6f);
        stage.Root.Add(new Scenery(mesh => mesh.Box(new(0, -1, 0), new(60, 1, 60), 0xF0DDB6, 0.1f)));
        for (int i = 0; i < DirectorLooks.All.Length; i++)
        {
            var who = DirectorLooks.All[i];
            var person = who.Stand("Idle");
            (person.At, person.Yaw) = (Across((i % 7 - 3) * Apart * 1.1f, 4.4f - 4.1f * (i / 7)), 142);
            stage.Root.Add([person, new Scenery(Rug(who.Rarity)) { At = person.At }]);
        }
        stage.Play(seconds: 1.2f);
    }

    // In the colours of the cards.
    private static Shape Rug(Rarity rarity) => new(mesh =>
    {
        var (rim, cloth) = rarity switch
        {
            Rarity.Common => ((Colour)0xC08A4E, (Colour)0xDDB37C),
            Rarity.Rare => (0xEAF4FA, 0x3B8FD0),
            _ => (0xFFC93C, 0x8355BF),
        };
        mesh.Lathe(Vector3.Zero, [(0.98f, 0), (0.96f, 0.02f), (0, 0.02f)], rim, 32);
        mesh.Lathe(new(0, 0.02f, 0), [(0.86f, 0), (0, 0.006f)], cloth, 32);
    });

    /// <summary>The directors on their cards.</summary>
    [Wide]
    public static void DirectorCards(Stage stage) => LayOut(stage, Layout.Grid(columns: 7, gap: 26, rowGap: 44, padding: new(60, 60, 60, 40)),
        DirectorLooks.All.Select(who => new RewardCard(who.Rarity, () => who.Portrait, () => who.Name, () => "")));

    /// <summary>Each chest as it waits, shakes, bursts and stays open.</summary>
    [Wide]
    public static void ChestStates(Stage stage) => States(stage, [.. Enum.GetValues<ChestKind>().Select(kind => (Func<Opening, float, Node>)((state, share) =>
    {
        var chest = new Chest(kind);
        chest.Show(state, share);
        return chest;
    }))], [0x7A4E33, 0x2C5E8C, 0x5A3A86, 0x3C6B4A], bursting: 0.5f, size: 1.5f);

    /// <summary>The bags of picture cards, as they open.</summary>
    [Wide]
    public static void BagStates(Stage stage) => States(stage, [.. Enumerable.Range(1, 5).Select(stars => (Func<Opening, float, Node>)((state, share) =>
    {
        var bag = new CardBag(stars);
        bag.Show(state, share);
        return bag;
    }))], [0x7A4E33, 0x9A5A4A, 0x2C5E8C, 0x5A3A86, 0x8A5A1E], bursting: 0.58f, size: 1.42f);

    // A column for each of them, a row for each state.
    private static void States(Stage stage, Func<Opening, float, Node>[] things, Colour[] walls, float bursting, float size)
    {
        const float High = 1334 / 4f;

        float wide = 1500f / things.Length;
        for (int i = 0; i < things.Length; i++)
            foreach (var (state, share) in ((Opening, float)[])[(Opening.Closed, 0), (Opening.Shaking, 0.14f), (Opening.Bursting, bursting),
                (Opening.Open, 0.1f)])
                stage.Screen.Node.Add(new Image(Skin.Plain(walls[i].Lighter(1.12f + 0.05f * (int)state), walls[i].Lighter(0.8f + 0.05f * (int)state)))
                {
                    Place = Place.TopLeft(i * wide, (int)state * High, wide + 1, High + 1),
                    Children = [new Showcase(things[i](state, share), height: 0.76f * size, size) { Place = Place.Fill() }],
                });
        stage.Frame(0);
    }

    /// <summary>A chapter with three of its cards, and with all.</summary>
    [Wide]
    public static void SummerFair(Stage stage) => Grow(stage, Chapters.SummerFair, 0, 3, 7);

    [Wide]
    public static void FirstSnow(Stage stage) => Grow(stage, Chapters.FirstSnow, 0, 4, 6);

    /// <summary>The whole year, from afar.</summary>
    [Wide]
    public static void AlbumYear(Stage stage)
    {
        stage.Camera.Target = new(0, 1.75f, 0);
        stage.Camera.Size = 8;
        stage.Root.Add(new Scenery(mesh => mesh.Box(new(0, -1, 0), new(80, 1, 80), 0xE9CFA0, 0.1f)));
        for (int i = 0; i < Chapters.All.Count; i++)
            stage.Root.Add(new Diorama(Chapters.All[i], _ => true) { At = Across((i % 3 - 1) * 8.1f, i < 3 ? 3.9f : -4.1f), Yaw = 135 });
        stage.Play(seconds: 2);
    }

    /// <summary>A chapter from near.</summary>
    [Wide]
    public static void CleaningAndHarvest(Stage stage) => Pair(stage, Whole(Chapters.SpringCleaning), Whole(Chapters.Harvest));

    /// <inheritdoc cref="CleaningAndHarvest"/>
    [Wide]
    public static void CarolsAndWedding(Stage stage) => Pair(stage, Whole(Chapters.CarolNight), Whole(Chapters.GreatWedding));

    private static void Grow(Stage stage, AlbumChapter chapter, params int[] found) =>
        Pair(stage, new Diorama(chapter, card => found.Contains(card)), Whole(chapter));

    private static Diorama Whole(AlbumChapter chapter) => new(chapter, _ => true);

    private static void Pair(Stage stage, Diorama left, Diorama right)
    {
        (stage.Camera.Target, stage.Camera.Size) = (new(0, 2.05f, 0), 4.5f);
        (left.At, right.At) = (Across(-4.35f, 0), Across(3.85f, 0));
        left.Yaw = right.Yaw = 135;
        stage.Root.Add([new Scenery(mesh => mesh.Box(new(0, -1, 0), new(60, 1, 60), 0xE9CFA0, 0.1f)), left, right]);
        stage.Play(seconds: 2);
    }

    /// <summary>The moment in which a card is found.</summary>
    public static void CardFound(Stage stage)
    {
        (stage.Camera.Target, stage.Camera.Size) = (new(0, 2, 0), 4.6f);
        var scene = new Diorama(Chapters.SummerFair, card => card is 0 or 3) { Yaw = 135 };
        stage.Root.Add(scene);
        stage.Play(seconds: 1);
        scene.Light(5);
        stage.Play(seconds: 0.12f);
    }

    /// <summary>The pictures of all cards.</summary>
    [Wide]
    public static void AlbumCards(Stage stage) => LayOut(stage, Layout.Grid(columns: 9, gap: 10, rowGap: 24, padding: 24),
        Chapters.All.SelectMany(chapter => chapter.Cards).Select(card => new RewardCard(card.Frame, () => card.Picture, () => card.Name, () => "")));

    /// <summary>The album, some way into the year.</summary>
    public static void AlbumOverview(Stage stage) => Read(stage);

    /// <summary>A chapter: its scene, and below it the cards. Two of them have been found and wait.</summary>
    public static void AlbumPage(Stage stage) => Read(stage, nameof(ChapterTile), 1);

    /// <summary>One that is complete has come alive.</summary>
    public static void SnowPage(Stage stage) => Read(stage, nameof(ChapterTile), 3);

    /// <summary>Every card is in its place.</summary>
    public static void AlbumComplete(Stage stage)
    {
        foreach (var (i, chapter) in Chapters.All.Index())
            for (int card = 1; card <= chapter.Cards.Length; card++) stage.Saves.Set($"PuzzleCardStatus{100 * (i + 1) + card}", 2);
        House(stage);
        Open<PuzzlePanel>(stage);
    }

    /// <summary>The largest chapter.</summary>
    public static void WeddingPage(Stage stage) => Read(stage, nameof(ChapterTile), 5);

    /// <summary>The last card of a chapter takes its place.</summary>
    public static void ChapterComplete(Stage stage)
    {
        Read(stage, nameof(ChapterTile), 3);
        stage.Screen.Node.Find<ChapterView>()!.Light(7);
        stage.Play(seconds: 1.1f);
    }

    /// <summary>What can be had for cards that one has twice.</summary>
    public static void AlbumExchange(Stage stage) => Read(stage, nameof(RewardButton), 0);

    private static void Read(Stage stage, string? press = null, int index = 0)
    {
        foreach (int card in (int[])[101, 102, 201, 203, 204, 206, 208, .. Enumerable.Range(401, 8)]) stage.Saves.Set($"PuzzleCardStatus{card}", 2);
        foreach (int card in (int[])[202, 205, 601]) stage.Saves.Set($"PuzzleCardStatus{card}", 1);
        stage.Saves.Set("PuzzleThemeReward1", 1);
        House(stage);
        G.dc.AddItem("PuzzleExchangePiece", new Currency(34), 1);
        Open<PuzzlePanel>(stage);
        if (press is null) return;
        UIManager.Get<PuzzlePanel>().Node.FindAll<Button>().Where(button => button.GetType().Name == press).ElementAt(index).Clicked!();
        stage.Play(seconds: 3);
    }

    /// <summary>The abbess goes through her church.</summary>
    public static void ChurchRound(Stage stage) => MakeRound(stage, new Churches(), 1, new(0.3f, 0, -0.6f), 180);

    /// <summary>The cook goes through his canteen, and not alone.</summary>
    public static void CanteenRound(Stage stage) => MakeRound(stage, new Canteen(), 2, new(-4, 0, -1.2f), 150);

    /// <summary>The head of the dormitory makes his round asleep.</summary>
    public static void DormitoryRound(Stage stage) => MakeRound(stage, new Dormitory(), 4, new(-0.2f, 0, -1.9f), 180);

    private static void MakeRound(Stage stage, BuildSceneBase building, int who, Vector3 at, float yaw)
    {
        Work(stage, building, level: 3);
        var person = DirectorLooks.All[who].Stand("Walk");
        (person.At, person.Yaw) = (at, yaw);
        stage.Root.Add(person);
        stage.Play(seconds: 0.1f);
        (stage.Camera.Target, stage.Camera.Size) = (at + new Vector3(0, 1.1f, 0), 5.2f);
    }

    /// <summary>Everything that can be found, and how it is drawn.</summary>
    [Wide]
    public static void RelicShelf(Stage stage)
    {
        const float Apart = 1.28f, Storey = 1.95f;

        (stage.Camera.Target, stage.Camera.Size) = (new(0, 2.45f, 0), 3.3f);
        var board = new Node { Yaw = 135 };
        stage.Root.Add(board);
        board.Add(new Scenery(mesh =>
        {
            mesh.Box(new(0, -4, -0.85f), new(18, 12, 0.2f), 0x8FB7A6, 0.02f);
            for (int row = 0; row < 3; row++)
            {
                mesh.Box(new(0, row * Storey - 0.14f, 0), new(10.9f, 0.14f, 1.35f), Palette.LightWood, 0.03f);
                mesh.Box(new(0, row * Storey - 0.2f, 0.6f), new(10.9f, 0.2f, 0.1f), Palette.Wood, 0.03f);
            }
            mesh.Box(new(0, -3, 0.1f), new(10.9f, 2.8f, 1.1f), Palette.Wood, 0.04f);
            for (int i = 0; i < 4; i++) mesh.Box(new(2.7f * i - 4.05f, -2.6f, 0.64f), new(2.5f, 2.2f, 0.08f), Palette.LightWood, 0.04f);
            foreach (int side in (int[])[-1, 1]) mesh.Box(new(side * 5.4f, -0.5f, -0.05f), new(0.16f, 6, 1.3f), Palette.Wood, 0.03f);
        }));
        foreach (var (i, relic) in Relics.All.Index())
            board.Add(new Model(relic.Shape) { At = new((3.5f - i % 8) * Apart, (2 - i / 8) * Storey, 0.3f), Yaw = 12 });
        stage.Play(seconds: 0.1f);
    }

    /// <summary>Where they are found.</summary>
    [Wide]
    public static void RelicsInTheGrass(Stage stage)
    {
        (stage.Camera.Target, stage.Camera.Size) = (new(0, 0.6f, 0), 2.95f);
        stage.Root.Add(Garden.Lawn());
        stage.Root.Add([
            new Scenery(Garden.Bench) { At = Across(2.6f, 1.5f), Yaw = 160 }, new Scenery(Garden.FlowerBed) { At = Across(-4, 1.4f) },
                new Scenery(Garden.Bush) { At = Across(5, 0.8f) },
            new Scenery(Garden.FlowerBed) { At = Across(0.3f, 2) }, new Scenery(Garden.Bush) { At = Across(-5.2f, -0.2f) },
        ]);
        foreach (var (index, right, up) in ((int, float, float)[])[(0, -3.1f, -0.5f), (16, -1.3f, -1.5f), (8, 0.5f, -0.6f), (9, 2.2f, -1.5f),
            (23, 3.9f, -0.5f), (6, 2.6f, 1.75f)])
            stage.Root.Add(new LostThing(Relics.All[index]) { At = Across(right, up) + new Vector3(0, index == 6 ? 0.44f : 0, 0), Yaw = 145 });
        foreach (var (turn, right, up, motion) in ((int, float, float, string)[])[(3, -1.9f, 0.6f, "Walk"), (4, -0.9f, 0.75f, "Walk")])
            stage.Root.Add(new Figure(Motions.Find(motion)) { Limbs = Bodies.Find(CharacterType.Civilian, turn, 2).Dress(Outfit.Everyday),
                At = Across(right, up), Yaw = 60 });
        stage.Play(seconds: 2.9f);
    }

    /// <summary>The relics as icons, some of them still unknown.</summary>
    [Wide]
    public static void RelicIcons(Stage stage) => LayOut(stage, Layout.Grid(columns: 8, gap: 20, padding: new(50, 50, 50, 40)),
        Relics.All.Select((relic, i) => new Image(Skins.Tile)
        {
            OwnSize = new(156, 156),
            Children = [new Image(relic.Icon) { Place = Place.Fill(14), Tint = i % 7 == 5 ? 0x6E5A52 : Colour.White }],
        }));

    /// <summary>So far to the right and so far up the picture, on the ground.</summary>
    private static Vector3 Across(float right, float up) => (right * new Vector3(1, 0, 1) + up * 1.5f * new Vector3(-1, 0, 1)) / MathF.Sqrt(2);
}
