namespace Game;

/// <summary>What is in a bag of cards, for those who think of buying one.</summary>
public sealed class CardBagContents : Widget
{
    public CardBagContents(ResourcesType bag)
    {
        Place = Wide();
        Layout = Column(gap: 10);
        Children = [.. PuzzleMgr.Instance.GetBagReward(bag).Select(RowOf)];
    }

    private static ListRow RowOf(ResourcesData cards) =>
        new(Icons.Of(cards.ResourcesType), () => Texts.CardInBag(cards.ResourcesType),
            new Text(() => $"x{cards.GetResourcesCurrency()}", Styles.Heading) { OwnSize = new(60, 40) });
}
