namespace Game;

// How people come into the world.
public sealed partial class CharacterManager
{
    private const float FamilyDistance = 0.8f;

    private int lastCivilianIndex;

    public Character CreateCharacter(Vector3 StartPos, CharacterType type) => Node.Add(new Character(type) { At = StartPos });

    /// <summary>A visitor with a family of chance size.</summary>
    public Character CreateCivilian(Vector3 Startpos) => CreateCivilian(Startpos, GetCreateCivilianNumber());

    /// <summary>A visitor with <paramref name="cnumber"/> followers.</summary>
    public Character CreateCivilian(Vector3 Startpos, int cnumber)
    {
        var leader = CreateCharacter(Startpos, CharacterType.Civilian);
        CreateFamily(leader, Startpos, cnumber);
        return leader;
    }

    public void CreateFamily(Character character, Vector3 CreatePos, int number)
    {
        for (int i = 0; i < number; i++)
        {
            var follower = CreateCharacter(CreatePos + FamilyDistance * Vector3.UnitZ, character.Type);
            follower.FollowCharacter = character;
            character.CList.Add(follower);
        }
    }

    /// <summary>A nun or a VIP nun with all her strength, standing nowhere yet.</summary>
    public Character CreateNuns(CharacterType type) => CreateCharacter(default, type);

    /// <summary>What somebody of that type looks like; visitors take turns.</summary>
    public Limb[] GetModel(CharacterType type) => type is CharacterType.Nun or CharacterType.VIPNun
        ? Bodies.Nun
        : Bodies.Visitors[lastCivilianIndex++ % Bodies.Visitors.Length];

    /// <summary>How many follow the next visitor.</summary>
    public int GetCreateCivilianNumber() => Stage.Random.Next(4);
}
