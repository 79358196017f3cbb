namespace Game;

/// <summary>The directors of one building, side by side.</summary>
public sealed class BuildingDirectors : Widget
{
    public BuildingDirectors() => Layout = Row(gap: 14, padding: new(0, 26, 0, 0));

    public void Show(int building)
    {
        Node.Clear();
        Node.Add(DirectorManager.Instance.GetDirectorsByBuilding(building).Select(director => new DirectorCard(director.View, () => Open(director)).Node));
    }

    private static void Open(Director director) => UIManager.Open<DirectorUpgardePanel>(panel => panel.Director = director);
}
