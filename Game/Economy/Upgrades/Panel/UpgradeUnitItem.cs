namespace Game;

/// <summary>One unit in the sheet of its building: its picture and level, and whether it can be bought right now.</summary>
public sealed class UpgradeUnitItem : Tile
{
    public const float Height = 112;

    private readonly UpgradePanel panel;
    private readonly int index;

    public UpgradeUnitItem(UpgradePanel panel, int index) : base(() => IconOf(panel, index), () => LevelOf(panel, index))
    {
        (this.panel, this.index) = (panel, index);
        OwnSize = new(127, Height);
        ShownIf = () => index < panel.Building.UnitList.Count && Unit.uIButtonStatusType != UIButtonStatusType.NoShow;
        Look = () => Unit.UnitId == panel.UnitId ? Skins.ChosenTile : Unit.IsUnlock ? Skins.Tile : Skins.LockedTile;
        Clicked = () => panel.ChangeUnitItem(Unit.UnitId);
        Meaning = () => Unit.Name;
        Children =
        [
            new Image(Icons.Up)
            {
                Place = TopRight(4, 4, 34, 34),
                IsGhost = true,
                ShownIf = () => Unit.uIStatusType == UIStatusType.None && Unit.GetNowCost() is not null,
            },
            new Image(Skins.Badge) { Place = TopLeft(-6, -6, 30, 30), IsGhost = true, ShownIf = () => SavedLevels.IsNew(Unit.UnitId) },
        ];
    }

    private UnitStagingData Unit => panel.Building.UnitList[index];

    private static Picture? IconOf(UpgradePanel panel, int index) => Icons.Find(panel.Building.UnitList[index].Icon);

    private static Phrase LevelOf(UpgradePanel panel, int index)
    {
        var unit = panel.Building.UnitList[index];
        return unit.uIButtonStatusType == UIButtonStatusType.Max ? Texts.Max() : unit.curlevel == 0 ? "+" : Texts.Level(unit.curlevel);
    }
}
