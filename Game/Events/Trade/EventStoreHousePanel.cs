namespace Game;

/// <summary>Everything that turns goods into money: the carts, and the barns they call at. The chosen barn stays in view above it.</summary>
public sealed class EventStoreHousePanel : BuildingSheet
{
    /// <summary>What the player is sent to instead of a barn: the carts, or any switch that sells something.</summary>
    public const int Carts = 10000, AnySwitch = -1;

    private const float Width = 734, ListHeight = 560, Margin = 10, Gap = 10;

    private readonly Scroll list;

    public EventStoreHousePanel()
    {
        list = new Scroll(Column(Gap, padding: new(Margin, 4, Margin, 8)))
        {
            Place = Fill(),
            Children = [.. EventWarehouseMgr.Instance.warehouses.Select(barn => new BarnRow(barn, Signpost))],
        };
        Children =
        [
            World,
            new MissionTips { Place = TopLeft(12, 190), ShownIf = () => !IsClose },
            Sheet = new Card(Texts.Storehouse, CloseSheet)
            {
                Place = Below(Width),
                Icon = Icons.Crate,
                Children =
                [
                    new CartRow { IsPointedAt = () => Signpost.IsAt(Carts) },
                    new Text(Texts.WhatACartBrings, Styles.Small)
                    {
                        Place = Wide(24, margin: 8),
                        Align = Align.Left,
                        ShownIf = static () => EventWarehouseMgr.Instance.warehouses.Any(barn => barn.IsUnlock),
                    },
                    new Widget
                    {
                        Place = Wide(ListHeight, -Margin),
                        Children = [list, new ScrollBar(list, Skins.Thumb) { Place = Right(-6, 12, ListHeight - 40) }],
                    },
                ],
            },
        ];
    }

    /// <summary>What in it the player has been sent to.</summary>
    public Signpost Signpost { get; } = new();

    public override int Subject => EventWarehouseMgr.Instance.Wid;

    protected override Card Sheet { get; }

    /// <summary>Goes to the row of a barn, or to the first that sells something.</summary>
    public void ShowBarn(int id)
    {
        var barns = EventWarehouseMgr.Instance.warehouses;
        int row = barns.TakeWhile(barn => id == AnySwitch ? !barn.IsUnlock : barn.Id != id).Count() % barns.Count;
        list.Shift = new(0, MathF.Min(row * (BarnRow.Height + Gap), list.FullSize.Y - list.Size.Y));
    }

    public override void ShowPanel()
    {
        if (Subject > 0) base.ShowPanel(); // a house has no storehouse
    }
}
