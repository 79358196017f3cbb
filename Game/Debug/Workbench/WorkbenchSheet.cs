namespace Game;

/// <summary>Every command of the <see cref="Workbench"/> under the heading of its drawer.</summary>
public sealed class WorkbenchSheet : Widget
{
    private const int Columns = 3;
    private const float Height = 980;

    public WorkbenchSheet(Action close)
    {
        Place = Fill();
        Clicked = close;
        Children =
        [
            new Card(static () => "Developer", close)
            {
                OwnSize = new(734, 0),
                Clicked = static () => { }, // a press beside a button is not one beside the card
                Children = [new Tabs([.. Workbench.Pages.Select(page => new Tab(() => page.Name, Lay(page.Drawers)))])],
            },
        ];
    }

    private static ListWindow Lay(Drawer[] drawers) =>
        new(new Scroll(Layout.Column(gap: 12, padding: new(0, 4, 0, 20))) { Children = [.. drawers.Select(Lay)] }, Height);

    private static Widget Lay(Drawer drawer) => new()
    {
        Place = Wide(),
        Layout = Layout.Column(gap: 8),
        Children =
        [
            new Text(drawer.Name, Styles.Heading),
            new Widget { Layout = Layout.Grid(Columns, gap: 8), Children = [.. drawer.Commands.Select(Button)] },
            .. drawer.Dials.Select(Lay),
        ],
    };

    private static LabelButton Button(Command command) => new(() => command.Label(), () =>
    {
        if (command.IsPossible()) command.Do();
    })
    {
        OwnSize = new(216, 60),
        Look = () => command.IsPossible() ? Skins.Sand : Skins.Grey,
    };

    private static Widget Lay(Dial dial)
    {
        var slider = new Slider(dial.Least, dial.Most, dial.Value) { Changes = dial.Turn };
        return new()
        {
            Layout = Layout.Row(gap: 16),
            Children = [Step("-", -1), slider, Step("+", 1), new Text(() => dial.Label(slider.Value), Styles.Plain) { OwnSize = new(190, 40) }],
        };

        LabelButton Step(string sign, int way) => new(() => sign, () => slider.Value = (int)slider.Value + way) { OwnSize = new(60, 48) };
    }
}
