namespace Game;

/// <summary>Something of the running game that a developer can keep in sight.</summary>
public sealed record Reading(string Name, Func<string> Say)
{
    public bool IsOn { get; set; }
}

/// <summary>The readings that are on, taken once a second.</summary>
public sealed class Readings : Image
{
    private readonly string[] lines = new string[Workbench.Measures.Length];

    public Readings() : base(Skins.Toast)
    {
        IsGhost = true;
        ShownIf = static () => Workbench.Measures.Any(static reading => reading.IsOn);
        Layout = Column(gap: 6, padding: new(20, 10, 20, 14));
        Children = [.. Workbench.Measures.Select((reading, i) => new Text(() => lines[i] ?? "", Styles.Badge) { Place = Left(0), Align = Align.Left,
            ShownIf = () => reading.IsOn })];
        foreach (var (i, text) in Node.Children.Index()) text.Name = Workbench.Measures[i].Name;
    }

    protected override void OnEnable() => Every(1, Take);

    private void Take()
    {
        foreach (var (i, reading) in Workbench.Measures.Index())
            if (reading.IsOn) lines[i] = reading.Say();
    }
}
