namespace Game;

// Small gains pop up at their counter, at most so often that each can be seen.
public sealed partial class UIEffect
{
    private const float delayTime = 0.15f;

    private readonly HashSet<string> delayTags = [];

    public void ShowMoney() => Pop(ResourcesType.Money);
    public void ShowDiamond() => Pop(ResourcesType.Diamond);
    public void ShowCoin() => Pop(ResourcesType.Coin);

    private void Pop(ResourcesType type)
    {
        var tag = type.ToString();
        if (!delayTags.Add(tag)) return;
        Delay(delayTime, () => delayTags.Remove(tag));
        if (dicSignUIPosition.GetValueOrDefault(tag) is { } counter && counter.Exists()) Run(Spread(Icons.Rays, ToCanvas(counter.ScreenPoint), side: 120, seconds: 0.4f));
        Haptics.Instance.Selection();
    }
}
