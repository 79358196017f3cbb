namespace Game;

/// <summary>What everybody in an event can learn from books.</summary>
public sealed class SkillPanel : FreshPanel
{
    /// <summary>A task has sent the player to one of them.</summary>
    public Signpost Signpost { get; } = new();

    protected override Widget Lay() => new Card(Texts.Skills, Close)
    {
        Place = Centre(0, -20, 714),
        Children =
        [
            new HintRow(Texts.BooksTeachEverybody, Icons.SkillBook, () => $"{G.dc.GetItems(nameof(ResourcesType.SkillBook)):k}"),
            .. EventSkillMgr.Instance.SkillDataList.Select(skill => new OfferRow(skill.Offer) { IsPointedAt = () => Signpost.IsAt(skill.Id) }),
        ],
    };
}
