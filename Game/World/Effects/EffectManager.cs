namespace Game;

/// <summary>Everything that bursts, puffs and glows in the world.</summary>
public sealed partial class EffectManager : SingleInstance<EffectManager>
{
    private const float MoneyScale = 5, FootprintSeconds = 5, DressSeconds = 2, PrayerOverSeconds = 3;

    private GameObjectPool footprintLeftPool = null!, footprintRightPool = null!, prayerPool = null!, prayerOverPool = null!, dressPool = null!;

    public EffectManager() => InitEffect();

    public void InitEffect()
    {
        dressPool = new(Sparkles);
        (footprintLeftPool, footprintRightPool) = (new(() => Footprint(-1)), new(() => Footprint(1)));
        (prayerPool, prayerOverPool) = (new(PrayerLight), new(Blessing));
    }

    public void GetLevelUpExp(Vector3 pos) => Burst(buildLevelUp, pos);
    public void GetRecycleSmoke(Vector3 pos) => Burst(recycleSmoke, pos);
    public void GetSmoke(Vector3 pos, float scale = 1) => Burst(smoke, pos, scale == 0 ? 1 : scale);

    public void GetBuildMoneyExp(Vector3 pos)
    {
        if (GM.isShowMoneyRes) Burst(buildMoney, pos, MoneyScale);
    }

    public void GetBuildCoinExp(Vector3 pos)
    {
        if (GM.isShowMoneyRes) Burst(buildCoin, pos, MoneyScale);
    }

    public void ShowFootprintLeft(Vector3 pos, Quaternion rotation) => Show(footprintLeftPool, pos, rotation, FootprintSeconds);
    public void ShowFootprintRight(Vector3 pos, Quaternion rotation) => Show(footprintRightPool, pos, rotation, FootprintSeconds);
    public void ShowDressFx(Vector3 pos, Quaternion rotation) => Show(dressPool, pos, rotation, DressSeconds);
    public void ShowPrayerOverFx(Vector3 pos, Quaternion rotation) => Show(prayerOverPool, pos, rotation, PrayerOverSeconds);

    /// <summary>Shines until <see cref="HidePrayerFx"/> puts it out.</summary>
    public Node GetPrayerFx(Vector3 pos, Quaternion rotation) => Place(prayerPool.GetGameObject(Node), pos, rotation);

    public void HidePrayerFx(Node light) => prayerPool.RemoveGameObject(light);

    private void Burst(Spray spray, Vector3 pos, float scale = 1) => Stage.Drawables.Particles.Emit(spray, pos, scale);

    private static Node Place(Node effect, Vector3 pos, Quaternion rotation)
    {
        (effect.Position, effect.Turn) = (pos, rotation);
        return effect;
    }

    private Node Show(GameObjectPool pool, Vector3 pos, Quaternion rotation, float seconds) => Place(Show(pool, Node, seconds), pos, rotation);

    private Node Show(GameObjectPool pool, Node parent, float seconds)
    {
        var effect = pool.GetGameObject(parent);
        Delay(seconds, () => pool.RemoveGameObject(effect));
        return effect;
    }
}
