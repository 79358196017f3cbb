namespace Game;

// One step leads to the next, and every step is saved as it is taken.
public sealed partial class PurchaseOrderMgr
{
    private static readonly Saved<string> savedState = new("POMgr_Save_State", "");

    private static bool IsFarmOpen => Farm.Here is { unlock: true };

    // Goes on where the game ended. Where nobody can read how that was, other customers come.
    private void Resume()
    {
        if (savedState.Value.Split('/') is not [var name, var id]
            || !Enum.TryParse<POMgrState>(name, out var state) || !int.TryParse(id, out int chosen)) return;
        if (state <= POMgrState.WaitSelect && !IsFarmOpen) return; // they begin anew with the farm of this world
        if (state >= POMgrState.WaitSelect) GoodsList = [.. Enumerable.Range(0, AtTheDoor).Select(PO_OrderData.Load)];
        NowGoodsOrder = GoodsList.ElementAtOrDefault(chosen);
        if (!GoodsList.All(order => order.IsWhole) || (state > POMgrState.WaitSelect && NowGoodsOrder is null))
        {
            Stage.Log.Warn($"The orders were saved as \"{savedState.Value}\", and not all of them can be read: other customers come.");
            BeginAnew();
            return;
        }
        Enter(state);
        if (state == POMgrState.WaitGoods) courier?.GoOn(NowGoodsOrder!);
    }

    private void UpdateState()
    {
        switch (NowState)
        {
            case POMgrState.None when IsFarmOpen:
                BeginAnew();
                break;
            case POMgrState.WaitTime:
                waited.Value++;
                if (SecondsLeft == 0) RandomPoolId();
                break;
            case POMgrState.WaitGoods:
                secondsOnTheWay.Value++;
                break;
        }
    }

    private void BeginAnew()
    {
        (GoodsList, NowGoodsOrder) = ([], null);
        (waited.Value, secondsOnTheWay.Value) = (0, 0);
        Enter(IsFarmOpen ? POMgrState.WaitTime : POMgrState.None);
    }

    private void Enter(POMgrState state)
    {
        NowState = state;
        savedState.Value = $"{state}/{NowGoodsOrder?.Id ?? -1}";
    }
}
