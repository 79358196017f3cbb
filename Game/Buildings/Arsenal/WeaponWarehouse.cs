namespace Game;

/// <summary>The shelf of one kind of weapon. It remembers whose work lies on it, and every weapon pays what its smith's work is worth.</summary>
public sealed partial class WeaponWarehouse : Component
{
    private const int Places = 8, Columns = 4, Makers = 2;

    private readonly List<WeaponData> weaponDatas = [];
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

    /// <summary>Where weapons lie. They face the buyer.</summary>
    public Seat Slots { get; }

    /// <summary>How the weapon is called that lies here. Saves know it as weapon1, weapon2 ...</summary>
    public string WeaponName => Weapons.Names[Weapon];

    public int NowCapacity => weaponDatas.Count(slot => slot.Weapon is not null);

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
    public void AddNumber(int unitId, WeaponData slot)
    {
        Clear(slot);
        CountOf(unitId).Value++;
        Lay(unitId, slot);
    }

    /// <summary>A weapon of that smith, as it lies on his anvil and in his arms.</summary>
    public Model Lying(int maker)
    {
        var weapon = Show(maker);
        Weapons.Lay(weapon.Node, WeaponName);
        return weapon;
    }

    private IEnumerable<int> SaveList => Enumerable.Range(Arsenal.SmithOf(Weapon), Makers);

    private IEnumerable<WeaponData> OnOffer => weaponDatas.Where(slot => slot.state == WeaponSeatState.HaveOne);

    private static Currency WorthOf(int maker) => UpgradeManager.Instance.GetIncome(maker, false, CharacterType.None);
    private static int LookOf(int maker) => 1 + UpgradeManager.Instance.GetUnitEvolveLevel(maker);
    private Model Show(int maker) => new(Weapons.Find(WeaponName, LookOf(maker))!.Shape);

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
        public int Value { get => Math.Clamp(PlayerPrefsDictionary.GetInt(Key, 0), 0, Places); set => PlayerPrefsDictionary.SetInt(Key, value); }
    }
}
