namespace Game;

/// <summary>Makes the people of a world and knows all of them.</summary>
public sealed partial class CharacterManager : SingleInstance<CharacterManager>
{
    private readonly List<Character> people = [];

    /// <summary>Everybody, in the order in which they came.</summary>
    public IReadOnlyList<Character> characters => people;

    internal void AddCharacter(Character character) => people.Add(character);
    internal void RemoveCharacter(Character character) => people.Remove(character);
}
