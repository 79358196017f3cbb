namespace Game;

/// <summary>
/// Lets things be lost where people have been. A building asks whenever somebody has finished there; mostly nothing has fallen out of a pocket.
/// What lies about is gone with the world.
/// </summary>
public sealed class DropCtrl : Component
{
    private readonly Saved<int> taken = new(G.DROP_TAKENUMBER, 0), takenOn = new("Drop_Day", 0);
    private readonly List<Prop> lying = [];

    private double restsUntil, libraryRestsUntil;
    private bool hasBegun, isUnlock;

    /// <summary>The last of what lies in the world to be found.</summary>
    public Node? Relic => lying.Count > 0 ? lying[^1].Node : null;

    private static StarLevelRelationConfig Terms => GameManager.Instance.StarRelationData;

    // It is the count of that day alone, so no night has to reset it.
    private int TakenToday => takenOn.Value == GameTimeManager.GetTodayIndex() ? taken.Value : 0;

    public void InitItemDrop() => hasBegun = SceneData.Instance.isHandbookActive;
    public void Unlock() => isUnlock = true;

    /// <summary>Lets a visitor lose something at one of these places, if chance will have it.</summary>
    /// <param name="points">Where there is room for it.</param>
    /// <param name="isExclusiveToNoble">A noble guest has been there.</param>
    public bool IsShowItem(IReadOnlyList<Node> points, int buildId, bool isExclusiveToNoble) => Roll(ref restsUntil, points, buildId, isExclusiveToNoble);

    /// <summary>Drops an item in the library, which does not wait for the other places, nor they for it.</summary>
    public bool IsShowItem_Library(IReadOnlyList<Node> points, int buildId, bool isExclusiveToNoble) =>
        Roll(ref libraryRestsUntil, points, buildId, isExclusiveToNoble);

    private bool Roll(ref double restsUntil, IReadOnlyList<Node> points, int building, bool isNoble)
    {
        if (!isUnlock || !hasBegun || Stage.Clock.World.Now < restsUntil || Stage.Random.Next(100) > Terms.ItemDropRatio * 100) return false;
        Lose(points, building, isNoble);
        restsUntil = Stage.Clock.World.Now + G.dc.gsd.propmsg.itemIntervalTime;
        return true;
    }

    private void Lose(IReadOnlyList<Node> points, int building, bool isNoble)
    {
        if (points.FirstOrDefault(point => point.Children.Count == 0) is not { } place || lying.Count + TakenToday >= Terms.ItemDayMaxNumber) return;
        if (Draw(isNoble) is not { } thing) return;
        var prop = new Prop(thing, building) { PickedUp = PickUp, Gone = gone => lying.Remove(gone) };
        lying.Add(prop);
        place.Add(prop);
        PointAtIt();
    }

    // Not the same again while the last one still lies there.
    private HandbookEntry? Draw(bool isNoble)
    {
        var things = CollectionManager.Instance.Things.Entries.Where(thing => thing.CanBeFound).ToArray();
        var fitting = things.Where(thing => thing.IsExclusiveToNoble == isNoble).ToArray();
        if (fitting.Length == 0) return things.FirstOrDefault();
        if (fitting.Length > 1 && lying.Count > 0) fitting = [.. fitting.Where(thing => thing != lying[^1].Thing)];
        return fitting[Stage.Random.Next(fitting.Length)];
    }

    private void PickUp(Prop prop)
    {
        var place = prop.Position;
        prop.Node.Destroy();
        (taken.Value, takenOn.Value) = (TakenToday + 1, GameTimeManager.GetTodayIndex());
        float minutes = float.Lerp(Terms.ItemRewardRatio[0], Terms.ItemRewardRatio[1], Stage.Random.NextSingle());
        GameManager.Instance.BuildAddMoney(
            IncomeOf(prop.Building) * (minutes * (1 + DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.TipsAndCollectionMoney))),
            place + Vector3.UnitY, "ItemPropReward");
        AudioManager.Instance.PlaySfx(Sounds.Money);
        ObjectsShowOrHide.Instance.Hide("RemainsTaskGuide");
        ButtonTips.Hide(ButtonTips.TipsType.CollectionTips);
        if (Relic is not null) PointAtIt();
        Tell(new RelicPickedUp(prop.Thing.Id));
        AdsManager.ShowInsertAdPanel("inter_collect", isDirect: false);
    }

    private static void PointAtIt() => ButtonTips.ShowQueue(ButtonTips.TipsType.CollectionTips, MissionManager.CollectRelicsCamera);

    /// <summary>What a minute brings. For a part of the players it is that of the building alone.</summary>
    private static Currency IncomeOf(int building) =>
        AbData.GetABValue(AbData.drop_reward) == 1 ? GameManager.Instance.GetIncome() : BuildingFacts.Of(building).Income;
}
