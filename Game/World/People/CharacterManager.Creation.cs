namespace Game;

// How people come into the world.
public sealed partial class CharacterManager
{
    private const float FamilyDistance = 0.8f;
    private const int Certain = 10_000;

    public Character CreateCharacter(Vector3 start, CharacterType type)
    {
        var character = Node.Add(new Character(type) { At = start });
        if (type is CharacterType.Civilian or CharacterType.Soldier) character.ComeFromOutside();
        return character;
    }

    /// <summary>A visitor with a family of chance size. Some are soldiers, where there is an arsenal for them.</summary>
    public Character CreateCivilian(Vector3 start)
    {
        var type = AreThereSoldiers() && Stage.Random.Next(Certain) < G.dc.gd.baseData.SoldierCreateProbability
            ? CharacterType.Soldier
            : CharacterType.Civilian;
        int followers = NoviceGuidance.Instance.hasNunCreated ? GetCreateCivilianNumber() : G.dc.gd.baseData.NoviceGuidanceInitCivilianNumb - 1;
        return CreateFamily(start, type, followers);
    }

    /// <summary>A visitor with <paramref name="cnumber"/> followers.</summary>
    public Character CreateCivilian(Vector3 start, int cnumber) => CreateFamily(start, CharacterType.Civilian, cnumber);

    /// <summary>Gives <paramref name="character"/> more followers, of its own type.</summary>
    public void CreateFamily(Character character, Vector3 place, int number)
    {
        for (int i = 0; i < number; i++)
        {
            var follower = CreateCharacter(place + (i + 1) * FamilyDistance * Vector3.UnitZ, character.Type);
            follower.FollowCharacter = character;
            follower.IsChild = i > 0 && character.Type == CharacterType.Civilian;
            character.CList.Add(follower);
        }
    }

    /// <summary>A nun or a VIP nun with all her strength, standing nowhere yet.</summary>
    public Character CreateNun(CharacterType type)
    {
        var made = CreateCharacter(default, type);
        made.PhysicalStrength = GetFullStrength(type);
        return made;
    }

    /// <summary>What a nun can do when she is rested. Directors add to it.</summary>
    public static int GetFullStrength(CharacterType type) =>
        (type == CharacterType.VIPNun ? G.dc.gd.baseData.VipNunPhysicalStrength : G.dc.gd.baseData.NunPhysicalStrength)
        + (int)DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.NunPhysicalStrength);

    /// <summary>A new nun, who goes to work at once where there is a reception, or a new VIP nun, whom somebody has to put somewhere.</summary>
    public Character CreateWorkingNun(CharacterType type)
    {
        var made = CreateNun(type);
        if (type == CharacterType.VIPNun || BuildManager.Instance.GetBuild(BuildUnitId.Reception) is not INunHome home) return made;
        made.Position = home.CreatePos;
        if (home.InitNunNumber > 0)
        {
            home.InitNunNumber--;
            made.PhysicalStrength = GetInitPhysicalStrength();
        }
        home.NunInitIntoBuilding(made);
        return made;
    }

    /// <summary>The strength of a nun who is there when the world opens.</summary>
    public int GetInitPhysicalStrength() =>
        int.Parse(Stage.Random.Draw([.. G.dc.gd.baseData.NunInitPhysicalStrength.Select(entry => entry.Split(':'))], entry => int.Parse(entry[1]))[0]);

    /// <summary>How many follow the next visitor.</summary>
    public int GetCreateCivilianNumber() => Stage.Random.Draw(G.dc.gd.CivilianComeDatas, row => row.Weight).Number - 1;

    private static bool AreThereSoldiers() => BuildManager.Instance.GetBuild(BuildUnitId.Arsenal) is not null
        && StarLevelManager.Instance.curStarLevel >= UpgradeManager.Instance.GetBuildUnlockStar(BuildUnitId.Arsenal);

    private Character CreateFamily(Vector3 at, CharacterType type, int followers)
    {
        var leader = CreateCharacter(at, type);
        CreateFamily(leader, at, followers);
        return leader;
    }
}
