namespace Game;

/// <summary>The album. A press on the red button leads back to where one came from, and at last out of it.</summary>
public sealed class PuzzlePanel : PanelBase
{
    private readonly List<Func<Widget>> way = [];
    private Widget? page;

    public override void ShowPanel()
    {
        base.ShowPanel();
        way.Clear();
        Open(PuzzleMgr.Instance.Current);
    }

    public override void HidePanel()
    {
        page?.Destroy();
        page = null;
        base.HidePanel();
    }

    private void Open(PuzzleTheme theme) => Go(() => new ThemePage(theme, Back)
    {
        Opened = chapter => Go(() => new ChapterPage(chapter, Back)),
        Traded = () => Go(() => new ExchangePage(theme, Back)),
        Shelved = () =>
        {
            way.Clear();
            Go(() => new ShelfPage(Open, Back));
        },
    });

    private void Go(Func<Widget> make)
    {
        way.Add(make);
        LayOpen();
    }

    public override void OnBack() => Back();

    private void Back()
    {
        if (way.Count == 1)
        {
            Close();
            return;
        }
        way.RemoveAt(way.Count - 1);
        LayOpen();
    }

    private void LayOpen()
    {
        page?.Destroy();
        Node.Add(page = way[^1]());
        AudioManager.Instance.PlaySfx(Sounds.Page);
    }
}
