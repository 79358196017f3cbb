namespace Game;

/// <summary>What the rest of the game has to know of the library.</summary>
public sealed class LibraryFacts() : BuildingFacts(BuildUnitId.Library, nameof(Icons.Library))
{
    public override int[] Gates => [BuildUnitId.LibraryRoom1, BuildUnitId.LibraryDecorationTime];
    public override Site Site => new(new(-12, 0, 28), 12, 9, Furniture.BookTowers[0], () => new Library());
    public override Vector3? Damage => new(3.8f, 0, -5.7f);
    public override (CharacterType, int)[] Tours => [(CharacterType.VIP, 6)];

    protected override Currency Minute =>
        Fill(FromTheFinest(UnitType.LibraryRoom), PerMinute(BuildUnitId.LibraryDecorationTime, VIPDormitoryFacts.ToTheRoom),
            VIPDormitoryFacts.Groups) * Ratios.LibraryRatio;
}
