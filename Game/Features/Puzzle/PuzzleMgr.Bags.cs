namespace Game;

// How cards come: in bags. A card that the player has already becomes pieces.
public sealed partial class PuzzleMgr
{
    /// <summary>Bags come as rewards; see <see cref="Rewards.Give(ResourcesType, Currency, string, RewardEffect)"/>.</summary>
    public void OpenPuzzleBag(ResourcesType type, int number, string channel)
    {
        var bag = Data.CardBagDatas.First(row => row.Name == type);
        var drawn = new List<PuzzleCard>();
        for (int i = 0; i < number; i++)
            foreach (var kind in bag.Rewards)
                for (int cards = kind.GetResourcesCurrency().GetValueInt(); cards > 0; cards--) drawn.Add(Draw(bag, kind.ResourcesType));

        var found = new List<(PuzzleCard Card, int Count, int Pieces)>();
        foreach (var copies in drawn.GroupBy(card => card))
        {
            int spare = copies.Count() - (copies.Key.Find() ? 1 : 0), pieces = spare * PiecesOf(copies.Key);
            if (spare < copies.Count()) found.Add((copies.Key, 1, 0));
            if (spare > 0) found.Add((copies.Key, spare, pieces));
            G.dc.AddItem(G.PUZZLEPIECE, new Currency(pieces), Current.Id);
        }
        UIManager.Reveal<PuzzleOpenPanel>(panel => (panel.Stars, panel.Found) = (type - ResourcesType.PuzzleBag1 + 1, found));
        ShowAlbum();
        Tell(new ResourceGained(type, new Currency(number), channel));
    }

    /// <summary>What is in a bag, for the shop.</summary>
    public ResourcesData[] GetBagReward(ResourcesType bag) => Data.CardBagDatas.First(row => row.Name == bag).Rewards;

    /// <summary>What one gets for a card that one has already.</summary>
    private int PiecesOf(PuzzleCard card) => Pairs(Data.OverflowPiece).First(pair => pair.Star == card.Star).Value;

    private PuzzleCard Draw(PuzzleCardBagData bag, ResourcesType kind)
    {
        int star = kind - ResourcesType.PuzzleCardPiece1 + 1;
        if (star == 1) star = Stage.Random.Draw([.. Pairs(bag.RandomStarProbability)], pair => pair.Value).Star;
        var cards = Array.FindAll(Current.Cards, card => card.Star == star);
        return cards[Stage.Random.Next(cards.Length)];
    }

    private static IEnumerable<(int Star, int Value)> Pairs(string[] rows) =>
        rows.Select(row => row.Split(':')).Select(pair => (int.Parse(pair[0]), int.Parse(pair[1])));
}
