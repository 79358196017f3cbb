namespace Game;

// How visitors come and go.
public abstract partial class BuildSceneBase
{
    /// <summary>A group has arrived; <paramref name="character"/> leads it.</summary>
    public virtual void InBuilding(Character character) { }

    /// <summary>Sends a group on to the next building of its tour.</summary>
    public virtual void OutBuilding(Character character) => NunsPathManager.Instance.GoNextRoom(unitId, character);

    /// <summary>Lets a group go on; what is returned is over when it has arrived there.</summary>
    public Wait OutBuildingNeedAction(Character character) => NunsPathManager.Instance.GoNextRoom(unitId, character);

    /// <summary>A visitor pays where he stands: one sees and hears it over his head.</summary>
    internal static void Earn(Currency pay, Vector3 payer, string channel)
    {
        var over = payer + 2 * Vector3.UnitY;
        GameManager.Instance.BuildAddMoney(pay, over, channel);
        AudioManager.Instance.Money_ScreenInside(over);
    }

    internal Vector3 GetEntrance(Character character) => Entrance?.For(character) ?? Position;

    /// <summary>Puts families where they would be by now, when a world opens.</summary>
    public virtual void InitCreateFamily(int number) { }

    /// <summary>Puts groups of guests into the building when the world opens.</summary>
    public virtual void InitCreateVIPFamily(int number) { }

    /// <inheritdoc cref="IGuestHouse.CreateOfflineGroup"/>
    protected static Character? NextOfflineGroup() => (BuildManager.Instance.GetBuild(BuildUnitId.VIPDormitory) as IGuestHouse)?.CreateOfflineGroup();
}
