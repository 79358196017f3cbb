namespace Game;

/// <summary>
/// Families come from the church. Each puts its crosses into the tip box and sits down at a table; its first member fetches the food, for which all pay.
/// </summary>
public sealed partial class Canteen : BuildSceneBase
{
    private const float PassSeconds = 0.45f, Apart = 0.7f;
    private const int GatherRows = 2;

    private readonly Junction wayOut = new();
    private int gathered;

    /// <summary>The canteen of this house, if it has one.</summary>
    public static Canteen? Here => BuildManager.Instance.GetBuild(BuildUnitId.Canteen) as Canteen;

    /// <summary>Seconds a cook needs for the food of a group.</summary>
    public float TakeTime { get; private set; } = 20;

    /// <summary>Seconds a meal lasts.</summary>
    public float EatTime { get; private set; } = 30;

    // The first lesson does not wait for long.
    internal float CookSeconds => IsHurried ? G.dc.gd.baseData.NoviceGuidanceCookTime : TakeTime;
    internal float MealSeconds => IsHurried ? G.dc.gd.baseData.NoviceGuidanceEatTime : EatTime;

    private static bool IsHurried => NoviceGuidance.Instance.Family < GuidedFamily.Fed;

    /// <summary>A nun hands over the family she has led, or somebody comes by himself.</summary>
    public override void InBuilding(Character character)
    {
        switch (character.Type)
        {
            case CharacterType.Nun:
                HandOver(character);
                break;
            case CharacterType.patient:
                GoList.Remove(character);
                Queue(character);
                break;
            case CharacterType.VIPNun:
                Run(ReceiveNobles(character));
                break;
        }
    }

    public override void OutBuilding(Character character)
    {
        if (character.Type == CharacterType.patient && BuildManager.Instance.IsUnlock(BuildUnitId.LiveHouse)) character.GoGiftMax = true;
        character.NavMoveWithCList(outPoint.Position).Then(() => base.OutBuilding(character));
    }

    /// <summary>A group has eaten: it gathers before the door and goes on, behind whoever has set off just before.</summary>
    internal async Routine GoToOutPos(Character lead)
    {
        int row = gathered++ % GatherRows; // the next group may come while this one still waits for its last
        var group = lead.GetClistIncludeMyself();
        await Wait.All(group.Select((member, i) => member.NavMove(GatherPlace(row, i))));
        await Seconds(wayOut.Book(Vector3.Distance(lead.Position, outPoint.Position) / lead.Speed, (group.Count + 1) * PassSeconds));
        OutBuilding(lead);
    }

    private Vector3 GatherPlace(int row, int place) => gatherPoint.Position - Apart * (place * gatherPoint.Forward + row * gatherPoint.Right);

    public override void UpdateBuildingTime()
    {
        var world = G.dc.gsd.sceneBase;
        TakeTime = UpgradeManager.Instance.GetUnitTime(DirectorEffectType.CanteenEatTakeTime, unitId, world.CanteenTakeTime);
        EatTime = UpgradeManager.Instance.GetUnitTime(DirectorEffectType.CanteenEatTakeTime, unitId, world.CanteenEatTime);
    }

    protected override void OnStart()
    {
        Listen(GameManager.InitFinishAction, UpdateBuildingTime);
        if (MaxLimit == 0) GetMaxLimit();
        Listen(GameManager.InitFinishAction, () => Fill(0)); // shows what was in the tip box
        AddAction(BuildTerrace);
        Listen(BuildManager.Instance.initCompletedAction, BuildTerrace);
        Hear<BuildingOpened>(news =>
        {
            if (news.Building == BuildUnitId.VIPDormitory) BuildTerrace();
        });
        GetUnit(BuildUnitId.CanteenIncomeDecoration)!.AddAction(MoveBaker);
        Run(LiveWithRats());
        Every(0.1f, () =>
        {
            SeatNextGroup();
            LetWaitingIn();
        });
    }

    private void HandOver(Character nun)
    {
        var family = nun.CList.ToArray();
        nun.CList.Clear();
        GoList.Remove(family[0]);
        foreach (var member in family)
        {
            member.Clean();
            member.FollowCharacter = member == family[0] ? null : family[0];
            member.isLead = false;
            Queue(member);
        }
        Tell(new FamilyCameToEat());
        Run(SendHome(nun));
    }

    private void Queue(Character member) => CivilianQueues.Enqueue(member, path => member.LineMove(path), fullAdd: -PlaceDistance);

    /// <summary>The way has cost her strength. She goes back to work, or to bed when none is left.</summary>
    private async Routine SendHome(Character nun)
    {
        float before = nun.StrengthShare;
        nun.PhysicalStrength -= G.dc.gd.baseData.CutPhysicalStrength;
        bool isTired = nun.PhysicalStrength <= 0;
        nun.M_NunLife?.ShowLife(before, nun.StrengthShare, isBrief: !isTired);
        await nun.NavMove(nunOutPoint.Position);
        await (isTired ? NunsPathManager.Instance.NunGoToDormitory(nun) : NunsPathManager.Instance.NunGoToReception(nun));
    }
}
