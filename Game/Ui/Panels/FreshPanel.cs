namespace Game;

/// <summary>A panel that is laid out anew whenever it opens, since what it tells has changed meanwhile.</summary>
public abstract class FreshPanel : PanelBase
{
    private Widget? content;

    public override void ShowPanel()
    {
        content?.Destroy();
        content = Lay();
        if (content is not null) Node.Add(content);
        base.ShowPanel();
    }

    /// <summary>What is to be seen this time. Nothing if there is nothing to tell.</summary>
    protected abstract Widget? Lay();
}
