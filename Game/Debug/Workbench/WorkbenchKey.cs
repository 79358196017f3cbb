namespace Game;

/// <summary>
/// The small button that opens and closes the developer's workbench. Both lie above everything, so that lessons and films can be ended there.
/// </summary>
public sealed class WorkbenchKey : SingleInstance<WorkbenchKey>
{
    private readonly Widget key, readings;
    private Widget? sheet;

    public WorkbenchKey()
    {
        key = new LabelButton(static () => "Dev", Open)
        {
            Place = BottomRight(0, 425, 66, 44),
            ShownIf = () => Stage.Device.PictureWanted is null && sheet is not { Active: true },
        };
        readings = new Readings { Place = Top(116) };
    }

    /// <summary>The workbench is open, and Escape closes nothing else.</summary>
    public static bool IsOpen => !IsNull() && Instance.sheet is { Active: true };

    public void Close() => sheet?.Active = false;

    protected override void OnStart() => Stage.Screen.Node.Add([readings, key]);

    protected override void OnLateUpdate()
    {
        if (Stage.Input.Pressed(Key.Escape)) Close();
        readings.Node.ToFront();
        sheet?.Node.ToFront();
        key.Node.ToFront();
    }

    private void Open()
    {
        if (sheet is null) Stage.Screen.Node.Add(sheet = new WorkbenchSheet(Close));
        sheet.Active = true;
    }
}
