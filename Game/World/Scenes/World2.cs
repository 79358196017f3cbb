namespace Game;

/// <summary>The bright world, in which every player begins.</summary>
public sealed class World2 : Component
{
    public World2() => Children =
    [
        new CameraManager(),
        new ShotManager(),
        new GameSceneManager { dropCtrl = new DropCtrl() },
        new EffectManager(),
        new PoolManager(),
        new World { FamilyEvery = 8 },
        new Clouds(reach: 23, 0xFFFFFF),
    ];
}
