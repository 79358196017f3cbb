namespace Game;

/// <summary>The small button that opens and closes the developer's workbench. Both lie above everything, so that lessons and films can be ended there.</summary>
public sealed class WorkbenchKey : SingleInstance<WorkbenchKey>
{
    private readonly Widget key;
    private Widget? sheet;

    public WorkbenchKey() => key = new Widget
    {
        Place = TopLeft(8, 330, 84, 52),
        ShownIf = () => sheet is not { Active: true },
        Children = [new LabelButton(static () => "Dev", Open) { Place = Fill() }, new Readings { Place = TopLeft(0, 60) }],
    };

    public void Close() => sheet?.Active = false;

    protected override void OnStart() => Stage.Screen.Node.Add(key);

    protected override void OnLateUpdate()
    {
        sheet?.Node.ToFront();
        key.Node.ToFront();
    }

    private void Open()
    {
        if (sheet is null) Stage.Screen.Node.Add(sheet = new WorkbenchSheet(Close));
        sheet.Active = true;
    }
}
