namespace Game;

/// <summary>The handbook of lost things and noble guests. It counts what they wait for, and pays for what has been found.</summary>
public sealed class CollectionManager : SingleInstance<CollectionManager>
{
    private readonly Saved<int> calls = new(G.NEWCIVILIAN, 0), pickedUp = new(G.GETCOLLECTIONITEM, 0);

    private bool isOpen;

    /// <summary>The table it is read from.</summary>
    public string dataPath { get; set; } = "GameData/collection_data";

    private CollectionConfig Table => field ??= DataManager.ReadObject<CollectionConfig>(dataPath);

    public HandbookPart Things => field ??= new(CollectionType.Item,
        [.. Table.collectionItem.Where(IsDealt).Select(row => new HandbookEntry(row, Relics.Find(row.Model).Icon))],
        Table.collectionMissionGroup.missions_Item);

    public HandbookPart Guests => field ??= new(CollectionType.Customer,
        [.. Table.collectionCustomer.Where(IsDealt).Select(row => new HandbookEntry(row, KnownGuests.Find(row.Model).Portrait))],
        Table.collectionMissionGroup.missions_Customer);

    public override void Init()
    {
        if (isOpen || !SceneData.Instance.isHandbookActive) return;
        isOpen = true;
        Hear<FamilyCalled>(_ => calls.Value++);
        Hear<RelicPickedUp>(news =>
        {
            pickedUp.Value++;
            NewUnlock(Things, news.Id);
        });
        Hear<GuestsReceived>(news =>
        {
            foreach (var guest in news.Leader.GetClistIncludeMyself()) NewUnlock(Guests, CharacterManager.Instance.GetVIPCharacterId(guest));
        });
        Listen(GameManager.perSecondUpdataAction, Invite);
        Invite();
        var dots = RedDotMgr.Instance;
        dots.AddRedDotCallBack(RedDotTag.CollectionRewardTips, () => Things.Waiting + Guests.Waiting);
        dots.AddRedDotCallBack(RedDotTag.CollectionRedDot_Item, () => Things.Waiting);
        dots.AddRedDotCallBack(RedDotTag.CollectionRedDot_Customer, () => Guests.Waiting);
    }

    /// <summary>Gives the player the next reward that waits, several times over for a film. There may be none.</summary>
    public void TakeReward(HandbookPart part, int times = 1)
    {
        if (part.TakeNext() is not { } step) return;
        var channel = part.Kind == CollectionType.Item ? GameGAEvent.COLLECTION_ITEM : GameGAEvent.COLLECTION_CUSTOMER;
        Rewards.Give(step.Reward.eType, step.Reward.GetCurrency() * times, channel);
        Tell(new HandbookRewarded(part.Kind, step.Id, times));
    }

    /// <summary>What the film is called that gives twice as much.</summary>
    internal static string FilmOf(HandbookPart part) => part.Kind == CollectionType.Item ? "CollectionItem_Ads_Double" : "CollectionNoble_Ads_Double";

    /// <summary>Takes the gift of a part for a film, and twice as much.</summary>
    public void TakeDoubled(HandbookPart part) =>
        AdsManager.PlayAd(FilmOf(part)).Then(() => TakeReward(part, 2));

    /// <summary>Whether the player can find an entry: not everybody has rats.</summary>
    private static bool IsDealt(Collectionmsg row) => row.UnlockType != G.DRIVEAWAYMICE || !AbTest.IsDefaultOrATest(AbData.canteen_rat);

    private void NewUnlock(HandbookPart part, int id)
    {
        if (part.Find(id) is { } entry) Tell(new EntryFound(part.Kind, entry));
    }

    // Guests whose entry can be found from now on come to the house.
    private void Invite()
    {
        foreach (var guest in Guests.Entries)
            if (guest.CanBeFound) CharacterManager.Instance.AddNewVIPCustomer(KnownGuests.Find(guest.Model).Look, guest.Id);
    }
}
