namespace Game;

/// <summary>
/// Where noble guests stay. They come in carriages, two in each, are received at a desk, see the house behind a nun, have a room, get a gift and leave.
/// They pay when they are received and for their room.
/// </summary>
public sealed partial class VIPDormitory : GuestRoomHouse, INunWork, IArrivingGuests, IGuestHouse
{
    private double lastCarriage;

    /// <summary>Seconds between two carriages.</summary>
    public float CarriageInterval { get; private set; } = 30;

    /// <summary>A pair comes from its carriage, or a nun brings hers back from the tour.</summary>
    public override void InBuilding(Character character)
    {
        if (character.Type == CharacterType.VIPNun) Run(ComeBack(character));
        if (character.Type != CharacterType.VIP) return;
        foreach (var guest in character.GetClistIncludeMyself()) guest.isLead = true;
        Queue(character, doorQueue);
    }

    public override void BuildUpGrade(int buildLevel)
    {
        base.BuildUpGrade(buildLevel);
        RaiseBeds(buildLevel);
        foreach (var mask in Node.FindAll<BuildUnlockMask>()) mask.UpdateCondition();
    }

    // Every room has some furniture from the beginning; what one buys is finer.
    public override void UnitUpGrade(int id, int unitLevel)
    {
        base.UnitUpGrade(id, unitLevel);
        if (id == BuildUnitId.VIPDecorationIncome && unitLevel == 0) UnitEvolve(id, 0);
    }

    public override void UnitEvolve(int id, int value) => base.UnitEvolve(id, id == BuildUnitId.VIPDecorationIncome ? value + 1 : value);

    public override void UpdateBuildingTime()
    {
        StayTime = UpgradeManager.Instance.GetUnitTime(BuildUnitId.VIPDecorationTime, false, false);
        CarriageInterval = UpgradeManager.Instance.GetUnitTime(DirectorEffectType.VIPCreatTime, unitId, G.dc.gsd.sceneBase.vipComeDelay);
    }

    protected override void OnStart()
    {
        Listen(GameManager.InitFinishAction, UpdateBuildingTime);
        lastCarriage = double.MinValue; // the first one comes as soon as the house is open
        (doorIntoProgress, giftProgress) = (SceneCanvas.Instance.GetBar(), SceneCanvas.Instance.GetBar());
        doorIntoProgress.Position = nuns.GetFirstPos().Position + BarHeight * Vector3.UnitY;
        giftProgress.Position = giftQuene.GetFirstPos().Position + BarHeight * Vector3.UnitY;
        Run(SendCarriages());
        Run(AdmitCarriages());
        Run(ReceiveGuests());
        Run(GiveRooms());
        Run(GiveGifts());
        Run(SeeOff());
    }

    private async Routine SendCarriages()
    {
        while (true)
        {
            await Until(() => unlock && NoviceGuidance.Instance.isFinishGuide && Stage.Clock.World.Now - lastCarriage >= CarriageInterval);
            lastCarriage = Stage.Clock.World.Now;
            CreatVIPCarriage();
        }
    }

    /// <summary>Over when <paramref name="work"/> is, also when somebody has vanished in the middle of it: the next in line is served all the same.</summary>
    private async Routine Finish(Wait work) => await Until(() => work.IsOver);
}
