namespace Game;

/// <summary>
/// A place in a building where one thing after another breaks. What is broken is fenced off and has a sign over it until the player has it repaired.
/// </summary>
public sealed class RestorePoint : Component, ITappable
{
    private const string Channel = "RepairBuilding";
    private const float UntilWorks = 2.8f, WorkSeconds = 2, KnockSeconds = 0.5f;

    private readonly RepairPointData row;
    private readonly Saved<int> lastDone;
    private readonly Node damage, sign;

    public RestorePoint(RepairPointData row)
    {
        (this.row, lastDone) = (row, SavedFor(row));
        Children =
        [
            damage = new Node
            {
                Active = false,
                Children =
                [
                    new Scenery(Furniture.Damage), // people walk round it
                    sign = new Sign
                    {
                        At = new(0, 2.1f, 0),
                        Children = [new Image(Skins.Bubble) { OwnSize = new(92, 92), Children = [new Image(Icons.Hammer) { Place = Fill(15) }] }],
                    },
                ],
            },
        ];
        damage.Attach(new Collider(new(1.8f, 3, 1.8f)));
    }

    public BuildingType buildingType => (BuildingType)row.buildingId;

    /// <summary>What breaks next, or is broken; nothing once all of it has been repaired.</summary>
    public RepairEvent? repairEvent
    {
        get
        {
            int done = CountDone(row);
            return done < row.repairEventsId.Length && G.dc.gsd.repairEventTable.TryGetRepairEvent(row.repairEventsId[done], out var next) ? next : null;
        }
    }

    /// <summary>Something is broken here, or is being repaired.</summary>
    public bool IsBusy => damage.Active;

    private static int World => GameManager.Instance.WorldId;

    /// <summary>How many things have been repaired at a place.</summary>
    public static int CountDone(RepairPointData row) => SavedFor(row).Value + 1;

    /// <summary>Something is broken here, and nobody is at work on it yet.</summary>
    public bool IsShowPoint() => damage.Active && sign.Active;

    public int GetId() => repairEvent?.id ?? int.MaxValue;
    public int GetCurLv() => CountDone(row) + 1;

    /// <summary>What its building is called.</summary>
    public string GetName() => UpgradeManager.Instance.BuildingDic.GetValueOrDefault(row.buildingId)?.Name ?? "";

    public bool IsDue(Currency income) => repairEvent switch
    {
        { m_limitType: RepairLimitType.UpgradeValue } next => income >= new Currency(next.limitValue),
        { m_limitType: RepairLimitType.Star } next => StarLevelManager.Instance.GetStarLevel() >= next.limitValue,
        _ => false,
    };

    public void Break() => damage.Active = sign.Active = true;

    public bool Tap()
    {
        if (!IsShowPoint()) return false;
        ButtonTips.CheckTheSameObj(ButtonTips.TipsType.RefurbishTips, Node);
        ObjectsShowOrHide.Instance.Hide("RenovateTaskGuide");
        UIManager.Open<RepairPanel>(panel => panel.Point = this);
        return true;
    }

    /// <summary>Pays for a repair and gives its reward, unless it has been done meanwhile or there is too little to pay with.</summary>
    public bool Repair(RepairEvent repair, int multiple)
    {
        if (repair != repairEvent || !IsShowPoint()) return false;
        var (type, price) = (repair.repairUsed.resourceType, repair.repairUsed.currency);
        if (!Wallet.PayOrSay(new ResourcesData(type, price), Channel)) return false;
        lastDone.Value++;
        foreach (var reward in repair.repairRewards)
        {
            int times = reward.resourceType == ResourcesType.OfflineTime ? 1 : multiple;
            Rewards.Give(reward.resourceType, new Currency(reward.rewardValue * times), Channel);
        }
        Run(Work());
        Tell(new ThingRepaired(repair.id, multiple));
        return true;
    }

    private static Saved<int> SavedFor(RepairPointData row) => new($"{World}_{row.id}_Index", -1);

    // The works begin when the reward has flown to its counter.
    private async Routine Work()
    {
        sign.Active = false;
        await Seconds(UntilWorks);
        for (float worked = 0; worked < WorkSeconds; worked += KnockSeconds)
        {
            EffectManager.Instance.GetSmoke(Position + new Vector3(0, 0.6f, 0));
            AudioManager.Instance.PlaySfx_ScreenInside(Sounds.Hammer, Position);
            await Seconds(KnockSeconds);
        }
        damage.Active = false;
        EffectManager.Instance.GetLevelUpExp(Position + Vector3.UnitY);
        RepairCtrl.Instance.UpdateRepairState();
        RepairCtrl.Instance.CheckRepairButtonTip(); // other houses may still wait
    }
}
