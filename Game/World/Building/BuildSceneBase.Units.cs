namespace Game;

// What every unit does as it rises. Its layout says what there is to open and to show.
public abstract partial class BuildSceneBase
{
    /// <summary>Applies the level of a unit, which may be 0.</summary>
    public virtual void UnitUpGrade(int id, int unitLevel)
    {
        if (id == unitId) return;
        if (unitLevel == 1 && BuildManager.Instance.init) UnitUnlock(id);
        if (GetUnit(id) is { } unit)
        {
            if (unit.UnitUpGrade(unitLevel)) LevelUpFx(unit.level0!);
            unit.Open(CountOf(unit, unitLevel));
            foreach (var thing in Bought(unit).Where(thing => !thing.Active)) LevelUpFx(thing);
        }
        switch (GameManager.Economy.GetUnitChargeType(id))
        {
            case UpgradeChargeType.Time: UpdateBuildingTime(); break;
            case UpgradeChargeType.IncomeDecoration or UpgradeChargeType.CoinDecoration when unitLevel > 0: UnitEvolve(id, unitLevel); break;
        }
    }

    /// <summary>Shows the next step of a unit's looks, or of the building's own.</summary>
    public virtual void UnitEvolve(int id, int value)
    {
        if (id == unitId) CreateLevelModel(value);
        else if (GetUnit(id)?.UnitEvolve(value) is { } model)
        {
            HideUnbought(model);
            LevelUpFx(model);
        }
    }

    /// <summary>Shows where the next level of the selected unit will appear, and what will stand there.</summary>
    public virtual void CreateGreenMode(int id)
    {
        if (GetUnit(id) is not { Next: { } next } unit || !GameManager.Economy.CanRise(id)) return;
        UpgradeTipsMgr.Instance.ShowNextUpgradeTip(next.Position);
        if (unit.level0 is { Active: false } first) UpgradeTipsMgr.Instance.ShowGreenModel(first);
        if (unit.evolveModels.ElementAtOrDefault(unit.level) is { } build)
        {
            var look = build();
            look.Active = false; // it is made for the picture alone and never comes to life
            unit.EvolveParent.Add(look);
            HideUnbought(look);
            UpgradeTipsMgr.Instance.ShowGreenModel(look);
            look.Destroy();
        }
        foreach (var things in Furniture(unit))
            foreach (var thing in things.gameObjects.Take(unit.ShareOf(things, more: 1)).Where(thing => !thing.Active))
                UpgradeTipsMgr.Instance.ShowGreenModel(thing, isCovered: unit.Covered is not null);
    }

    /// <summary>Whether one sees it when a unit evolves: it looks different then, or something stands on its places.</summary>
    public bool ShowsEvolution(int id) => GetUnit(id) is { } unit && (unit.evolveModels.Count > 0 || Bought(unit).Any());

    /// <summary>
    /// What one sees become better with a level of a unit. What covers the places that are still to be bought does not, and where a level brings one more
    /// thing, that celebrates by itself.
    /// </summary>
    public IEnumerable<Visible> PiecesOf(int id)
    {
        if (GetUnit(id) is not { } unit) return [];
        Node[] furniture = GameManager.Economy.GetUnitChargeType(id) == UpgradeChargeType.Count ? [] : Bought(unit);
        return furniture.Concat(unit.Node.Children.Where(part => part != unit.Covered?.Node)).SelectMany(part => part.FindAll<Visible>())
            .Where(piece => piece.Node.IsLive);
    }

    // Things that look the same after an evolution sparkle, so that one sees it.
    private void Admire(int id)
    {
        if (GetUnit(id) is not { evolveModels.Count: 0 } unit) return;
        foreach (var thing in Bought(unit)) LevelUpFx(thing);
    }

    private static int CountOf(BuildUnit unit, int unitLevel) => GameManager.Economy.GetUnitChargeType(unit.unitId) switch
    {
        UpgradeChargeType.Count or UpgradeChargeType.Capacity => (int)GameManager.Economy.GetUnitValue(unit.unitId, unitLevel),
        _ => unitLevel > 0 ? int.MaxValue : 0, // what is not counted is there with all its places
    };

    /// <summary>Whatever isn't to be seen while the building is locked.</summary>
    protected virtual IEnumerable<Component> Contents => units;

    private void ShowContents(bool isOpen)
    {
        foreach (var thing in Contents) thing.Active = isOpen;
    }

    /// <summary>The furniture on the places that a unit has, or shares with another.</summary>
    private Node[] Bought(BuildUnit unit)
    {
        var owner = unit.Host ?? unit;
        return [.. Furniture(owner).SelectMany(things => things.gameObjects.Take(owner.ShareOf(things)))];
    }

    private IEnumerable<Seat> Furniture(BuildUnit unit) => Looks.SelectMany(look => look.FindAll<Seat>()).Where(things => things.Furnishes == unit.unitId);

    private void HideUnbought(Node look)
    {
        foreach (var things in look.FindAll<Seat>())
            if (things.Furnishes != 0) things.Show(GetUnit(things.Furnishes)?.ShareOf(things) ?? 0);
    }

    /// <summary>Holds furniture that stays the same when the building grows.</summary>
    protected virtual IEnumerable<Node> Lasting => [];

    private IEnumerable<Node> Looks => [.. units.Select(unit => unit.curEvolveModel).Append(curLevelModel).OfType<Node>(), .. Lasting];
}
