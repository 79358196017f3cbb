namespace Game;

/// <summary>What can be in the chest at the end of the way.</summary>
public sealed class SupplyChestCard : Card
{
    public SupplyChestCard(Action close) : base(() => Texts.NameOf(ResourcesType.ResourceChest), close) => Children =
    [
        new Image(Chest.Portraits[(int)ChestKind.Resource]) { Place = Centre(0, 0, 170, 170), IsGhost = true },
        new Text(Texts.InSupplyChest, Styles.Plain) { Place = Centre(0, 0, 540), Align = Align.Centre, Wraps = true },
        new Widget
        {
            Place = Centre(),
            Layout = Row(gap: 16),
            Children = [.. ChestManager.Instance.GetResourceChestResList().Select(gift => new Tile(gift) { OwnSize = new(112, 112) })],
        },
    ];
}
