namespace Game;

/// <summary>A card that comes out of a chest, face down at first.</summary>
internal sealed record FoundCard(FlipCard Widget, Rarity Rarity, bool IsNew)
{
    /// <summary>One for everything that was found, the best last.</summary>
    public static FoundCard[] Of(Surprise surprise) =>
        [.. surprise.Resources.Select(Of).Concat(surprise.Directors.Select(found => Of(found.Id, found.Cards, found.IsNew)))
            .OrderBy(card => card.Rarity).ThenBy(card => card.IsNew)];

    private static FoundCard Of(ResData resource)
    {
        var (type, amount) = (resource.eType, resource.GetCurrency());
        var rarity = type == ResourcesType.Diamond ? Rarity.Rare : Rarity.Common;
        var picture = Icons.Of(type, amount.GetValueInt());
        return new(new FlipCard(new RewardCard(rarity, () => picture, () => Texts.NameOf(type), () => Texts.Amount(type, amount))), rarity, IsNew: false);
    }

    private static FoundCard Of(int director, int cards, bool isNew)
    {
        var who = DirectorLooks.Of(director);
        var card = new RewardCard(who.Rarity, () => who.Portrait, () => who.Name, () => $"x{cards}");
        if (isNew) card.Node.Add(Ribbon.New(Texts.New));
        return new(new FlipCard(card), who.Rarity, isNew);
    }
}
