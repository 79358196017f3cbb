namespace Game;

// One step leads to the next, and every step is saved as it is taken.
public sealed partial class PurchaseOrderMgr
{
    private static readonly Saved<string> savedState = new("POMgr_Save_State", "");

    private void Resume()
    {
        var parts = savedState.Value.Split('/');
        if (parts.Length != 2 || !Enum.TryParse<POMgrState>(parts[0], out var state) || !int.TryParse(parts[1], out int chosen)) return;
        if (state >= POMgrState.WaitSelect) GoodsList = [.. Enumerable.Range(0, AtTheDoor).Select(PO_OrderData.Load)];
        NowGoodsOrder = GoodsList.ElementAtOrDefault(chosen);
        Enter(state);
        if (state == POMgrState.WaitGoods) courier?.GoOn(NowGoodsOrder!);
    }

    private void UpdateState()
    {
        switch (NowState)
        {
            case POMgrState.None when Farm is { unlock: true }:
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
        Enter(POMgrState.WaitTime);
    }

    private void Enter(POMgrState state)
    {
        NowState = state;
        savedState.Value = $"{state}/{NowGoodsOrder?.Id ?? -1}";
        RedDotMgr.Instance.UpdateRedDot(RedDotTag.OrderButton);
    }
}
