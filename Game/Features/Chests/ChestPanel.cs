namespace Game;

/// <summary>
/// Lets the player open what he has been given, or admire cards that came without a chest. All of it is his already: who closes it early loses nothing.
/// </summary>
public sealed class ChestPanel : PanelBase
{
    private TreasureShow? show;

    /// <summary>What it is about.</summary>
    public Surprise Surprise { private get; set; } = new(null, [], []);

    public override PanelLayer Layer => PanelLayer.Popup;

    public override void ShowPanel()
    {
        base.ShowPanel();
        var (kind, directors, resources) = Surprise;
        FoundCard[] cards = [.. resources.Select(Lay).Concat(directors.Select(found => Lay(found.Id, found.Cards, found.IsNew)))
            .OrderBy(card => card.Rarity).ThenBy(card => card.Cheer is not null)];
        show = Node.Add(kind is { } chest
            ? new TreasureShow(new Chest(chest), () => Texts.NameOf(Chest.TypeOf(chest)), Texts.WhatWasInside, cards, Close)
            : new TreasureShow(null, () => "", Texts.CardsForYou, cards, Close));
    }

    public override void HidePanel()
    {
        show?.Destroy();
        base.HidePanel();
    }

    private static FoundCard Lay(ResData resource)
    {
        var (type, amount) = (resource.eType, resource.GetCurrency());
        var rarity = type == ResourcesType.Diamond ? Rarity.Rare : Rarity.Common;
        var picture = Icons.Of(type, amount);
        return new(new FlipCard(new RewardCard(rarity, () => picture, () => Texts.NameOf(type), () => Texts.Amount(type, amount))), rarity);
    }

    private static FoundCard Lay(int director, int cards, bool isNew)
    {
        var who = DirectorLooks.Of(director);
        var card = new RewardCard(who.Rarity, () => who.Portrait, () => who.Name, () => cards > 0 ? $"x{cards}" : "");
        if (isNew) card.Node.Add(Ribbon.New(Texts.New));
        return new(new FlipCard(card), who.Rarity, isNew ? Texts.NewDirector : null)
        {
            Merit = cards == 0 && DirectorManager.Instance.GetDiretor(director) is { } hired ? () =>
                $"{hired.GetEffectName(0)}: {hired.GetEffectValue(0, hired.level)}" : null,
        };
    }
}
