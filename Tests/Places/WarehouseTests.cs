using Engine;
using Game;

namespace Tests;

public sealed class WarehouseTests
{
    [Fact]
    public void A_stock_is_kept_for_its_world_and_holds_no_more_and_no_less_than_it_can()
    {
        var stage = new Stage();
        var seat = stage.Root.Add(new Seat([.. Enumerable.Range(0, 8).Select(_ => new Node())]));
        Open(20).AddNumber(12);

        var wheat = Open(8); // the store has become smaller since
        Assert.Equal((12, -4, true), (wheat.NowCapacity, wheat.GetRemaining(), wheat.IsMax()));
        Assert.True(wheat.UseNumber(9));
        Assert.False(wheat.UseNumber(4));
        Assert.Equal(3, seat.gameObjects.Count(item => item.Active));
        wheat.AddNumber(10);
        Assert.Equal("8/8", wheat.CapacityText.ToString());
        Assert.Equal(8, stage.Saves.Get("wheat_2", 0));

        Warehouse Open(int capacity)
        {
            var store = new Warehouse();
            store.InitWarehouse("wheat", capacity, seat);
            return store;
        }
    }
}
