namespace Game;

/// <summary>What the rest of the game has to know of the guest house.</summary>
public sealed class VIPDormitoryFacts() : BuildingFacts(BuildUnitId.VIPDormitory, nameof(Icons.VIPDormitory))
{
    /// <summary>Seconds that a room stands empty between two guests.</summary>
    internal const float ToTheRoom = 40;

    private const float Tour = 460;

    /// <summary>Groups of guests who come in a minute. Each has a nun to itself until it leaves.</summary>
    public static float Groups => PerMinute(BuildUnitId.VIPDecorationTime, Tour) * Effect(BuildUnitId.VIPNunNumber) * Ratios.VipNumberRatio;

    public override int[] Gates => [BuildUnitId.VIPNunNumber, BuildUnitId.VIPNunIncome];
    public override Site Site => new(new(-33, 0, 28), 15, 9, Furniture.Luggage, () => new VIPDormitory())
    {
        Yards = [new(-13, 12, -7, -4.7f), .. VIPDormitory.Drives],
    };
    public override Vector3? Damage => new(-1.2f, 0, -2.1f);

    /// <summary>Guests sleep where they arrived.</summary>
    public override (CharacterType, int)[] Tours => [(CharacterType.VIP, 1), (CharacterType.VIP, 9)];

    public override (string, Currency)[] Sources =>
    [
        ("Nobles' reception", Pay(BuildUnitId.VIPNunIncome) * Groups * Ratios.VIPDormitoryReceptionRatio),
        ("Nobles' rooms", Fill(FromTheFinest(UnitType.VIPDormitoryNumber), PerMinute(BuildUnitId.VIPDecorationTime, ToTheRoom),
            Groups) * Ratios.VIPDormitoryRatio),
    ];
}
