namespace Play;

// Who there is, and what they have.
public static partial class Gallery
{
    /// <summary>Everybody there is, from the front and from behind, with what they hold and show.</summary>
    [Wide]
    public static void People(Stage stage)
    {
        Ground(stage, 7.4f);
        foreach (var (id, guest) in Notables.Guests.Index()) CharacterManager.Instance.AddNewVIPCustomer(guest, id + 1);
        var people = Enum.GetValues<CharacterType>().Where(type => type >= 0).SelectMany(type => Enumerable.Repeat(type, Looks(type))).ToArray();
        for (int i = 0; i < people.Length; i++)
        {
            var person = Put(people[i], i % 12, i / 12 * 0.8f);
            person.Yaw = 150 + 15 * (i % 3);
        }
        for (int i = 0; i < 4; i++)
            foreach (var member in CharacterManager.Instance.CreateCivilian(Spot(2 + 2.5f * i, 5), cnumber: 3).CList)
                member.Outfit = i % 2 == 0 ? Outfit.Everyday : Outfit.House;
        stage.Play(seconds: 1);

        static int Looks(CharacterType type) => type switch
        {
            CharacterType.Civilian => 8,
            CharacterType.VIP => 18,
            CharacterType.patient => 3,
            CharacterType.Director => 12,
            _ => 2,
        };
    }

    /// <summary>What people hold, wear and show over their heads.</summary>
    [Wide]
    public static void Things(Stage stage)
    {
        Ground(stage, 7.4f);
        int place = 0;
        foreach (var prop in Enum.GetValues<PropName>().Where(prop => prop != PropName.None)) Next("TakeWalk").cProp.ShowProp(prop);
        for (int level = 1; level <= 3; level++)
        {
            var soldier = Next("Idle", CharacterType.Soldier);
            foreach (var weapon in Weapons.Names.Take(4)) soldier.characterBody.ShowWeapon(weapon, level);
        }
        foreach (var type in (CharacterType[])[CharacterType.Civilian, CharacterType.FarmerTransporter, CharacterType.Winemaker])
            Next("TakeWalk", type).Carry(Load.Soup, 9);
        Next("Idle").Outfit = Outfit.House;
        Next("Idle", CharacterType.VIP).Outfit = Outfit.Bath;
        foreach (var part in Next("Idle").characterBody.CharPropMeshList) part.Active = true;
        Next("Idle", CharacterType.Nun).NunTakeLantern(true);
        foreach (var sign in Enum.GetValues<EmojiType>())
            stage.Root.Add(new EmojiSign { Type = sign, At = Spot(place++ % 12, (place - 1) / 12 * 0.8f + 0.9f) });
        stage.Play(seconds: 1);

        Character Next(string motion, CharacterType type = CharacterType.Civilian)
        {
            var person = Put(type, place % 12, place++ / 12 * 0.8f);
            person.Yaw = 120;
            person.PlayAnimationNow(motion);
            return person;
        }
    }

    private static void Ground(Stage stage, float size)
    {
        stage.Camera.Target = new(0, 0.5f, 0);
        stage.Camera.Size = size;
        stage.Root.Add(new Scenery(mesh => mesh.Box(new(0, -1, 0), new(60, 1, 60), Palette.Paving, 0.1f)));
    }

    private static Character Put(CharacterType type, float column, float row) => CharacterManager.Instance.CreateCharacter(Spot(column, row), type);

    /// <summary>Columns run across the screen, rows down it.</summary>
    private static Vector3 Spot(float column, float row) =>
        ((column - 5.5f) * 1.35f * new Vector3(1, 0, 1) + (row - 2.2f) * 4.2f * new Vector3(1, 0, -1)) / 1.414f;
}
