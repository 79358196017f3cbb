namespace Play;

// Guests and the houses they come for.
public static partial class Gallery
{
    /// <summary>Noble guests as they arrive, and the same people in the bath.</summary>
    [Wide]
    public static void Nobles(Stage stage)
    {
        const int Shown = 6;
        (stage.Camera.Target, stage.Camera.Size) = (Spot(5.5f, 1.72f) + new Vector3(0, 0.42f, 0), 2.75f);
        stage.Root.Add([
            new Scenery(mesh =>
            {
                mesh.Box(new(0, -1, 0), new(60, 1, 60), 0xF3E7CF, 0.1f);
                mesh.Put(Spot(5.5f, 1.55f), () => mesh.Box(Vector3.Zero, new(12, 0.04f, 1.5f), Palette.Gold, 0.01f), yaw: -45);
                mesh.Put(Spot(5.5f, 1.55f), () => mesh.Box(Vector3.Zero, new(11.9f, 0.05f, 1.3f), Palette.RedCarpet, 0.01f), yaw: -45);
                mesh.Put(Spot(5.5f, 2.33f), () =>
                {
                    for (int i = -8; i < 8; i++)
                        for (int j = -1; j < 1; j++)
                            mesh.Tile(new(0.75f * i + 0.37f, 0, 0.75f * j + 0.37f), 0.72f, 0.04f, (i + j) % 2 == 0 ? 0x9FD9DE : Colour.White);
                }, yaw: -45);
            }),
            .. Enumerable.Range(0, 2 * Shown).Select(i => new Figure(Motions.Idle)
            {
                Limbs = Notables.Guests[i % Shown].Dress(i < Shown ? Outfit.Everyday : Outfit.Bath),
                At = Spot(3 + i % Shown, i < Shown ? 1.55f : 2.33f) + new Vector3(0, 0.05f, 0),
                Yaw = 135 + 16 * (i % 3 - 1),
            }),
        ]);
        stage.Play(seconds: 0.1f);
    }

    /// <summary>The band, and children who dance before it.</summary>
    [Wide]
    public static void Band(Stage stage) => Watch(stage, BuildUnitId.LiveHouse, new(1.8f, 1.4f, 2.7f), size: 3.4f);

    /// <summary>A round in the park.</summary>
    [Wide]
    public static void Fair(Stage stage) => Watch(stage, BuildUnitId.Park, new(0, 1, 0.4f), size: 6);

    /// <summary>The middle of a show.</summary>
    private static void Watch(Stage stage, int building, Vector3 look, float size)
    {
        Visit(stage, building, look, size);
        var house = (Game.ShowHouse)BuildManager.Instance.GetBuild(building)!;
        while (house.Progress is < 0.5f or > 0.7f) stage.Play(seconds: 1);
    }

    /// <summary>Guests arrive over the street and are received.</summary>
    [Wide]
    public static void Carriages(Stage stage) => Visit(stage, BuildUnitId.VIPDormitory, new(4, 0.6f, -6.4f), size: 7);

    /// <summary>Where carriages wait for their guests.</summary>
    [Wide]
    public static void Moorings(Stage stage) => Visit(stage, BuildUnitId.VIPDormitory, new(2.4f, 1, 13), size: 9);

    /// <summary>What guest rooms are like.</summary>
    [Wide]
    public static void GuestRoom(Stage stage) => VisitGuests(stage, BuildUnitId.VIPDormitory, new(-1.7f, 0.9f, 2.2f), size: 3.4f);

    [Wide]
    public static void GuestHouse(Stage stage) => VisitGuests(stage, BuildUnitId.VIPDormitory, new(0, 1, 0.5f), size: 12);

    /// <summary>When most rooms are taken.</summary>
    private static void VisitGuests(Stage stage, int building, Vector3 look, float size)
    {
        Visit(stage, building, look, size);
        VIPRoomSeat[] rooms = [.. BuildManager.Instance.GetBuild(building)!.Node.FindAll<VIPRoomSeat>()];
        while (2 * rooms.Count(static room => room.seatState == SeatState.Using) <= rooms.Length) stage.Play(seconds: 1);
        stage.Play(seconds: 5); // the last have just come in
    }

    private static void Visit(Stage stage, int building, Vector3 look, float size)
    {
        BuyEverything(stage);
        stage.Play(seconds: 200);
        LookFromAfar(stage);
        Approach(stage, BuildManager.Instance.GetBuild(building)!, look, size);
    }

    /// <summary>What the books of the library tell of: behind as it rests, in front while somebody reads.</summary>
    [Wide]
    public static void Stories(Stage stage)
    {
        foreach (bool isRead in (bool[])[false, true])
            foreach (var (i, tale) in Tales.All.Index())
                stage.Root.Add(new Story(tale, () => isRead) { At = Spot(1.3f * i, isRead ? 1 : 0), Yaw = tale.Yaw });
        Stand(stage, stage.Root.Find<Story>()!);
    }

    /// <summary>The vault of the library and the rooms next to it.</summary>
    [Wide]
    public static void Vault(Stage stage) => VisitGuests(stage, BuildUnitId.Library, new(0.4f, 0.8f, 2), size: 3.4f);
}
