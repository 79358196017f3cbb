namespace Game;

/// <summary>Makes the people of a world and knows all of them.</summary>
public sealed partial class CharacterManager : SingleInstance<CharacterManager>
{
    private readonly List<Character> people = [];
    private readonly Dictionary<CharacterType, int> turns = [];
    private int families;

    /// <summary>Everybody, in the order in which they came.</summary>
    public IReadOnlyList<Character> characters => people;

    /// <summary>All nuns.</summary>
    public IEnumerable<Character> nun => people.Where(person => person.Type is CharacterType.Nun or CharacterType.VIPNun);

    /// <summary>The looks of a type take turns.</summary>
    public Look GetModel(CharacterType type, int family) => Bodies.Find(type, turns[type] = turns.GetValueOrDefault(type) + 1, family);

    /// <summary>All nuns gain strength, as when a director gives it to them.</summary>
    public void AllNunsAddPhysicalStrength(int number)
    {
        foreach (var one in nun) one.ChangeStrength(number);
    }

    internal int NextFamily() => families++;
    internal void AddCharacter(Character character) => people.Add(character);

    internal void RemoveCharacter(Character character)
    {
        people.Remove(character);
        eating.Remove(character);
    }
}
