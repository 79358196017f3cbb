namespace Game;

/// <summary>The bright world, in which every player begins.</summary>
public sealed partial class World2 : Component
{
    public World2() => Children =
    [
        new CameraManager(),
        new ShotManager(),
        new GameSceneManager { dropCtrl = new DropCtrl() },
        new EffectManager(),
        new PoolManager(),
        Ways,
        .. ChurchAndCanteen,
        .. DormitoryAndFarm,
        .. Grounds,
    ];

    protected override void OnEnable() => Every(8, SendFamily);

    private void SendFamily()
    {
        var nun = CharacterManager.Instance.CreateCharacter(ChurchSite + new Vector3(-12, 0, -10), CharacterType.Nun);
        CharacterManager.Instance.CreateFamily(nun, nun.Position, 3);
        foreach (var member in nun.CList) member.Type = CharacterType.Civilian;
        BuildManager.Instance.GetBuild(BuildUnitId.Churches)?.InBuilding(nun);
    }
}
