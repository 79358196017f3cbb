namespace Game;

/// <summary>A slot of a shelf.</summary>
public sealed class WeaponData(Node place)
{
    public Node WeaponPos => place;
    public WeaponSeatState state { get; set; }

    /// <summary>The unit of the smith who made what lies here: it says what it costs and how it looks.</summary>
    public int Uid { get; set; }

    public Node? Weapon { get; set; }
}

public enum WeaponSeatState
{
    NoOne = 0,

    /// <summary>A smith is bringing a weapon.</summary>
    Going = 1,
    HaveOne = 2,

    /// <summary>A soldier is taking it.</summary>
    CustomerBuying = 3,
}

/// <summary>The shelf of one kind of weapon. It remembers whose work lies on it, and every weapon pays what its smith's work is worth.</summary>
public sealed class WeaponWarehouse : Component
{
    private const int Places = 8, Columns = 4, Makers = 2, Glances = 4;
    private const float BeforeShelf = 0.8f, Aisle = 1.65f, TakeSeconds = 1, AdmireSeconds = 1;

    private readonly List<WeaponData> weaponDatas = [];
    private readonly List<Vector3> buyers = [];
    private Queue<int>? saved;

    /// <param name="weapon">Its place among the shelves.</param>
    public WeaponWarehouse(int weapon)
    {
        Weapon = weapon;
        Children =
        [
            Slots = new Seat([.. Enumerable.Range(0, Places)
                .Select(i => new Node($"Slot {i}") { At = new(i % Columns * 0.43f - 0.645f, i < Columns ? 0.82f : 0.14f, -0.02f), Yaw = 180 })]),
        ];
    }

    public int Weapon { get; }

    /// <summary>Where weapons lie. They look at whoever buys them.</summary>
    public Seat Slots { get; }

    /// <summary>How the weapon is called that lies here. Saves know it as weapon1, weapon2 ...</summary>
    public string WeaponName => Weapons.Names[Weapon];

    public int NowCapacity => weaponDatas.Count(slot => slot.Weapon is not null);

    /// <summary>Nobody else finds room before it.</summary>
    public bool IsCrowded => buyers.Count >= Columns;

    /// <summary>Puts one more slot into service, and what was there when the game was left.</summary>
    public void Open(Node place)
    {
        saved ??= new(SaveList.SelectMany(maker => Enumerable.Repeat(maker, CountOf(maker).Value)));
        weaponDatas.Add(new WeaponData(place));
        if (saved.TryDequeue(out int uid)) Lay(uid, weaponDatas[^1]);
    }

    /// <summary>
    /// Keeps a slot for the work of a smith: the first empty one, or else one whose lesser work has to make room. So one more smith never makes poorer.
    /// </summary>
    public WeaponData? Reserve(int maker)
    {
        var slot = weaponDatas.Find(slot => slot.state == WeaponSeatState.NoOne) ?? OnOffer.FirstOrDefault(slot => WorthOf(slot.Uid) < WorthOf(maker));
        slot?.state = WeaponSeatState.Going;
        return slot;
    }

    /// <summary>A smith puts a weapon into the slot that was kept for him.</summary>
    public void AddNumber(int Uid, WeaponData slot)
    {
        Clear(slot);
        CountOf(Uid).Value++;
        Lay(Uid, slot);
    }

    /// <summary>A soldier takes the best weapon there is and pays. False when there is none.</summary>
    public async Routine<bool> GoToGetOne(Character soldier)
    {
        if (OnOffer.MaxBy(slot => (WorthOf(slot.Uid), RoomAt(slot.WeaponPos.Position))) is not { } slot) return false;
        slot.state = WeaponSeatState.CustomerBuying;
        var forward = slot.WeaponPos.Forward;
        var place = (slot.WeaponPos.Position + BeforeShelf * forward) with { Y = soldier.Position.Y };
        buyers.Add(place);
        bool isSold = false;
        try
        {
            await Approach(soldier, place);
            soldier.Node.Face(-forward);
            soldier.PlayAnimationNow($"Takeweapon{Weapon + 1}");
            await Seconds(TakeSeconds);
            soldier.characterBody.ShowWeapon(WeaponName, LookOf(slot.Uid));
            UseWeaponBySeat(slot);
            isSold = true;
            await Seconds(AdmireSeconds);
        }
        finally
        {
            buyers.Remove(place);
            if (!isSold) slot.state = WeaponSeatState.HaveOne; // he has gone without it
        }
        return true;
    }

    /// <summary>He looks for a weapon where there is none, and one sees what he wants.</summary>
    public async Routine LookRound(Character soldier)
    {
        var place = Enumerable.Range(0, Glances).Select(_ => Position + new Vector3(2 * Stage.Random.NextSingle() - 1, 0, -BeforeShelf)).MaxBy(RoomAt);
        buyers.Add(place);
        try
        {
            await Approach(soldier, place);
            soldier.Node.Face(Vector3.UnitZ);
            soldier.ShowEmoji(EmojiType.Sword, time: AdmireSeconds);
            await Seconds(AdmireSeconds);
        }
        finally
        {
            buyers.Remove(place);
        }
    }

    /// <summary>A weapon of that smith, as it lies on his anvil and in his arms.</summary>
    public Model Lying(int maker)
    {
        var weapon = Show(maker);
        Weapons.Lay(weapon.Node, WeaponName);
        return weapon;
    }

    private IEnumerable<int> SaveList => Enumerable.Range(Arsenal.SmithOf(Weapon), Makers);

    /// <summary>He goes to a place before this shelf, behind the backs of those who stand before others.</summary>
    private Wait Approach(Character soldier, Vector3 place)
    {
        float aisle = Position.Z - Aisle;
        return soldier.LineMove(soldier.Position with { Z = aisle }, place with { Z = aisle }, place);
    }

    /// <summary>How far the next buyer is from there.</summary>
    private float RoomAt(Vector3 place) => buyers.Select(other => MathF.Abs(other.X - place.X)).DefaultIfEmpty().Min();

    private IEnumerable<WeaponData> OnOffer => weaponDatas.Where(slot => slot.state == WeaponSeatState.HaveOne);

    private static Currency WorthOf(int maker) => UpgradeManager.Instance.GetIncome(maker, false, CharacterType.None);
    private static int LookOf(int maker) => 1 + UpgradeManager.Instance.GetUnitEvolveLevel(maker);
    private Model Show(int maker) => new(Weapons.Find(WeaponName, LookOf(maker))!.Shape);

    private void UseWeaponBySeat(WeaponData slot)
    {
        BuildSceneBase.Earn(WorthOf(slot.Uid), slot.WeaponPos.Position, "ArsenalIncome");
        Clear(slot);
    }

    private void Clear(WeaponData slot)
    {
        if (slot.Weapon is null) return;
        CountOf(slot.Uid).Value--;
        slot.Weapon.Destroy();
        (slot.state, slot.Uid, slot.Weapon) = (WeaponSeatState.NoOne, 0, null);
    }

    private void Lay(int uid, WeaponData slot)
    {
        var weapon = Show(uid);
        Weapons.Display(weapon.Node, WeaponName);
        slot.WeaponPos.Add(weapon);
        (slot.state, slot.Uid, slot.Weapon) = (WeaponSeatState.HaveOne, uid, weapon);
    }

    private Stock CountOf(int maker) => new($"weapon{Weapon + 1}_{maker}_{GameManager.Instance.WorldId}");

    /// <summary>How much of one smith's work lies here. It is saved.</summary>
    private readonly record struct Stock(string Key)
    {
        public int Value { get => Math.Max(0, PlayerPrefsDictionary.GetInt(Key, 0)); set => PlayerPrefsDictionary.SetInt(Key, value); }
    }
}
