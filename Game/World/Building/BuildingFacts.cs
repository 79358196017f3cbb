namespace Game;

/// <summary>What the rest of the game has to know of a building of the home worlds, whether it stands or not. Each has its own in its folder.</summary>
public abstract partial class BuildingFacts(int id, string name)
{
    private const int UsualCrowd = 2;

    private static readonly Dictionary<int, BuildingFacts> ById =
        Subclasses.MakeAll<BuildingFacts>().OrderBy(building => building.Id).ToDictionary(building => building.Id);

    public static IReadOnlyCollection<BuildingFacts> All => ById.Values;

    /// <summary>The buildings that can be had in this world.</summary>
    public static IEnumerable<BuildingFacts> Here => All.Where(building => building.IsIn(Theme.Now));

    public int Id { get; } = id;

    /// <summary>What its icon is called.</summary>
    public string Name { get; } = name;

    /// <summary>The units that have to be at their caps before it can grow.</summary>
    public virtual int[] Gates => [];

    /// <summary>The ground that is staked out for it. What has stood there from the start needs none.</summary>
    public virtual Site? Site => null;

    /// <summary>Where its floor breaks.</summary>
    public virtual Vector3? Damage => null;

    /// <summary>Whose tours lead here, and when: a smaller number is earlier. Soldiers see all that families see.</summary>
    public virtual (CharacterType Visitor, int Turn)[] Tours => [];

    /// <summary>Whose directors raise what is paid here: those of families wherever one comes, or else those of noble guests.</summary>
    public CharacterType Payer =>
        Tours.Any(tour => tour.Visitor is CharacterType.Civilian or CharacterType.patient) ? CharacterType.Civilian
        : Tours.Any(tour => tour.Visitor is CharacterType.VIP) ? CharacterType.VIP : CharacterType.None;

    /// <summary>How many of those who are there when a house opens are here, compared with the other buildings.</summary>
    public virtual int Crowd => Tours.Any(tour => tour.Visitor is CharacterType.Civilian or CharacterType.Soldier) ? UsualCrowd : 0;

    public static BuildingFacts Of(int id) => ById[id];

    public virtual bool IsIn(Theme world) => true;
}
