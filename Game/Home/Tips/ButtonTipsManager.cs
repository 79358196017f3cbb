namespace Game;

/// <summary>Decides which tips are shown.</summary>
public sealed class ButtonTipsManager : SingleInstance<ButtonTipsManager>
{
    private const int showMax = 3;

    private readonly List<ButtonTips.TipsType> lstShowNow = [], lstShowNext = [];

    public bool HaveQueue(ButtonTips.TipsType tipsType) => lstShowNow.Contains(tipsType) || lstShowNext.Contains(tipsType);

    public void ShowQueue(ButtonTips.TipsType tipsType, Action? onclick, Node? relateObj)
    {
        if (HaveQueue(tipsType) || Tag(tipsType) is not { IsUnlock: true } || Find(tipsType) is not { } tip) return;
        tip.Ask(onclick, relateObj, () =>
        {
            if (lstShowNow.Count < showMax) Show(tip);
            else lstShowNext.Add(tipsType);
        });
    }

    /// <summary>Hides a shown tip and lets the first one in that waits.</summary>
    public void HideQueue(ButtonTips.TipsType tipsType)
    {
        if (lstShowNow.Remove(tipsType)) Find(tipsType)?.Hide();
        if (lstShowNow.Count >= showMax || lstShowNext.Count == 0) return;
        var next = Find(lstShowNext[0]);
        lstShowNext.RemoveAt(0);
        if (next is not null) Show(next);
    }

    public void Hide(ButtonTips.TipsType tipsType)
    {
        if (lstShowNow.Contains(tipsType)) HideQueue(tipsType);
        lstShowNext.Remove(tipsType);
        Find(tipsType)?.Withdraw();
    }

    public void CheckTheSameObj(ButtonTips.TipsType tipsType, Node relateObj)
    {
        if (!HaveQueue(tipsType) || Find(tipsType) is not { } tip || tip.RelateObj != relateObj) return;
        tip.Hide();
        lstShowNow.Remove(tipsType); // what waits stays out until the next one is withdrawn
        lstShowNext.Remove(tipsType);
    }

    private static MainUITag? Tag(ButtonTips.TipsType tipsType) => GameManager.Instance.mainUI?.GetTag(tipsType.ToString());

    // A HUD without tips simply shows none.
    private static ButtonTips? Find(ButtonTips.TipsType tipsType) => Tag(tipsType)?.Node.Find<ButtonTips>();

    private void Show(ButtonTips tip)
    {
        lstShowNow.Add(tip.Type);
        tip.Show();
        if (Tag(tip.Type) is { } tag) tag.Node.ToFront();
    }
}
