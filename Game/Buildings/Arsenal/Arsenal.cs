namespace Game;

/// <summary>Smiths forge weapons here and put them into racks. Soldiers walk past, take one of each kind there is, and pay for it.</summary>
public sealed partial class Arsenal : BuildSceneBase
{
    private const float ServeEvery = 0.5f, Boastful = 0.6f;

    /// <summary>A group of soldiers arrives. From now on each shops by himself.</summary>
    public override void InBuilding(Character character)
    {
        if (shopQueue.GetSeatIdleNumber() == 0)
        {
            base.OutBuilding(character);
            return;
        }
        foreach (var soldier in character.GetClistIncludeMyself())
        {
            soldier.Clean();
            soldier.FollowCharacter = null;
            shopQueue.Enqueue(soldier, path => soldier.LineMove(path), fullAdd: -PlaceDistance);
        }
        character.CList.Clear();
    }

    /// <summary>A soldier has seen everything.</summary>
    public override void OutBuilding(Character character) => Run(Leave(character));

    /// <summary>Soldiers who are marching here when the world opens.</summary>
    public override void InitCreateFamily(int number)
    {
        var people = CharacterManager.Instance;
        for (int placed = 1; number > 0; number--)
        {
            var leader = people.CreateCharacter(default, CharacterType.Soldier);
            people.CreateFamily(leader, default, people.GetCreateCivilianNumber());
            foreach (var soldier in leader.GetClistIncludeMyself())
            {
                soldier.HasBeenServed();
                soldier.Stand(initPoint.Position + PlaceDistance * placed++ * initPoint.Forward, -initPoint.Forward);
            }
            NunsPathManager.Instance.GoNextRoom(BuildUnitId.LiveHouse, leader);
        }
    }

    /// <summary>Seconds that a smith of that unit needs for a weapon.</summary>
    internal static float WorkTimeOf(int smith) => UpgradeManager.Instance.GetUnitTime(smith / 100 * 100 + 1 + Work, false, false);

    protected override void OnStart() => Every(ServeEvery, () =>
    {
        if (unlock && shopQueue.IsArrive() && !shelves.Any(shelf => shelf.IsCrowded)) Run(Shop(shopQueue.Arrive()!.Find<Character>()!));
    });

    private async Routine Shop(Character soldier)
    {
        bool isArmed = false;
        foreach (var shelf in shelves)
        {
            if (GetUnit(SmithOf(shelf.Weapon))!.InUse == 0) continue;
            if (await shelf.GoToGetOne(soldier))
            {
                isArmed |= shelf.WeaponName == "sword";
                continue;
            }
            await shelf.LookRound(soldier);
        }
        if (Stage.Random.NextSingle() < Boastful && FindDare(isArmed) is { } dare) await dare.Try(soldier);
        GameSceneManager.Instance.dropCtrl?.IsShowItem(dropPoints, BuildUnitId.Arsenal, isExclusiveToNoble: false);
        OutBuilding(soldier);
    }

    private Dare? FindDare(bool isArmed) => curLevelModel!.FindAll<Dare>().LastOrDefault(dare => dare.IsFree && (isArmed || !dare.NeedsSword));

    private async Routine Leave(Character soldier)
    {
        soldier.GoGiftMax = true;
        await soldier.LineMove(outPath.GetPath());
        base.OutBuilding(soldier);
    }

    private static void OpenForge(Node place) => place.Find<ArsenalSeatData>()!.Open();
}
