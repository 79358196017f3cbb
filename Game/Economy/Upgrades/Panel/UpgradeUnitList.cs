namespace Game;

/// <summary>All units of a building. Of many rows one sees only some, so that the world stays in view above the sheet.</summary>
public sealed class UpgradeUnitList : Scroll
{
    private const int MostUnits = 25, Columns = 5;
    private const float Gap = 10, MostHeight = 422, Sides = 16, Edge = 6; // badges stick out

    private readonly UpgradePanel panel;

    public UpgradeUnitList(UpgradePanel panel) : base(Grid(Columns, Gap, padding: new(Sides, Edge, Sides, Edge)))
    {
        this.panel = panel;
        Children =
        [
            .. Enumerable.Range(0, MostUnits).Select(i => new UpgradeUnitItem(panel, i)),
            new ScrollBar(this, Skins.Thumb) { Floats = true, Place = Right(1, 10, MostHeight - 2 * Edge) },
        ];
    }

    /// <summary>Goes to the row of the chosen unit.</summary>
    public void ShowChosen()
    {
        var shown = panel.Building.UnitList.Where(unit => unit.uIButtonStatusType != UIButtonStatusType.NoShow);
        int row = shown.TakeWhile(unit => unit.UnitId != panel.UnitId).Count() / Columns;
        Shift = new(0, MathF.Min(row * (UpgradeUnitItem.Height + Gap), FullSize.Y - Size.Y));
    }

    protected override Vector2 NaturalSize() => Vector2.Min(base.NaturalSize(), new(float.MaxValue, MostHeight));
}
