namespace Game;

// What the registry tells a building: first the saved state, while the registry is not initialised, then what the player buys.
public abstract partial class BuildSceneBase
{
    /// <summary>Part of the start-up of the world. What can be bought gets a sign on its site, unless its layout has placed one.</summary>
    public virtual void Init()
    {
        if (!unlock && GameManager.Economy.GetOffer(unitId) is not null) buildUnlockTips ??= new BuildUnlockTips(unitId);
    }

    /// <summary>Opens the building for its own id, else the unit.</summary>
    public void Unlock(int id)
    {
        if (id == unitId) Unlock();
        else UnitUnlock(id);
    }

    /// <summary>The building opens. Only the first call counts.</summary>
    public virtual void Unlock()
    {
        if (unlock) return;
        unlock = true;
        level = 1;
        buildUnlockTips?.Destroy();
        Ground?.Active = false;
        ShowContents(true);
    }

    /// <summary>A unit has been bought while playing.</summary>
    public virtual void UnitUnlock(int id) { }

    public virtual void BuildUpGrade(int buildLevel)
    {
        level = buildLevel;
        CreateLevelModel(buildLevel);
        action.Send(this);
    }

    /// <summary>Reads its service times anew.</summary>
    public virtual void UpdateBuildingTime() { }

    /// <summary>The level that the camera chooses by.</summary>
    public virtual int GetCameraLevel(int id) => GameManager.Economy.GetLevel(id);

    /// <summary>A framing of the building's own for one of its units.</summary>
    public virtual bool TryGetUnitCamerPos(int id, ref Vector3 pos, ref float size) => false;

    private void CreateLevelModel(int buildLevel)
    {
        if (buildLevel < 1 || buildLevel > models.Count) return;
        curLevelModel?.Destroy();
        curLevelModel = models[buildLevel - 1]();
        Node.Add(curLevelModel);
        HideUnbought(curLevelModel);
        LevelUpFx(curLevelModel);
    }
}
