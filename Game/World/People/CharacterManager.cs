namespace Game;

/// <summary>Makes the people of a world and knows all of them.</summary>
public sealed partial class CharacterManager : SingleInstance<CharacterManager>
{
    private readonly List<Character> people = [];
    private readonly Dictionary<CharacterType, int> turns = [];
    private readonly List<(Look Look, int Id)> nobleModels = [];
    private readonly Crowd crowd;
    private int families;

    public CharacterManager() => crowd = new Crowd(people);

    /// <summary>Everybody, in the order in which they came.</summary>
    public IReadOnlyList<Character> characters => people;

    /// <summary>All nuns.</summary>
    public IEnumerable<Character> nun => people.Where(person => person.Type is CharacterType.Nun or CharacterType.VIPNun);

    /// <summary>The looks of a type take turns. Guests are those the player has collected, once there are any.</summary>
    public Look GetModel(CharacterType type, int family, bool isChild)
    {
        int turn = turns[type] = turns.GetValueOrDefault(type) + 1;
        return type == CharacterType.VIP && nobleModels.Count > 0 ? nobleModels[turn % nobleModels.Count].Look : Bodies.Find(type, turn, family, isChild);
    }

    /// <summary>Lets a guest whom the player has collected come from now on.</summary>
    public void AddNewVIPCustomer(Look look, int id)
    {
        if (nobleModels.TrueForAll(known => known.Look != look)) nobleModels.Add((look, id));
    }

    /// <summary>Which one of the collection a guest is.</summary>
    public int GetVIPCharacterId(Character guest)
    {
        if (nobleModels.Find(known => known.Look == guest.Look) is { Id: > 0 } found) return found.Id;
        Stage.Log.Error($"{guest.Node.Name} is in no collection.");
        return 1;
    }

    /// <summary>All nuns gain strength, as when a director gives it to them.</summary>
    public void AllNunsAddPhysicalStrength(int number)
    {
        foreach (var one in nun) one.ChangeStrength(number);
    }

    protected override void OnUpdate() => crowd.Update(Stage.Clock.World.Now);

    internal int NextFamily() => families++;
    internal void AddCharacter(Character character) => people.Add(character);

    internal void RemoveCharacter(Character character)
    {
        people.Remove(character);
        eating.Remove(character);
    }
}
