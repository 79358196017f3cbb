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
        new FirstSteps(),
        Ways,
        new Reception(edge: Edges.X - ReceptionSite.X, street: FirstStreet - ReceptionSite.Z) { At = ReceptionSite },
        new GiftReception { At = GiftSite },
        .. ChurchAndCanteen,
        .. DormitoryAndFarm,
        .. Grounds,
    ];
}
