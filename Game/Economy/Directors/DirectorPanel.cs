namespace Game;

/// <summary>Everybody who leads something in this world, by building.</summary>
public sealed class DirectorPanel : FreshPanel
{
    private const int Columns = 4, MostRows = 3;
    private const float RowHeight = 242, RowGap = 30, Top = 28;

    protected override Card Lay()
    {
        var directors = DirectorManager.Instance.GetShownDirectors();
        int[] buildings = [.. directors.Select(director => director.directorData.OnBuildId).Distinct()];
        var all = new Tab(Texts.AllDirectors, new Widget()) { Icon = Icons.Director, Waiting = () => Waiting(directors) };
        var tabs = new Tabs([all, .. buildings.Select(TabOf)]);
        int rows = (directors.Count + Columns - 1) / Columns;
        var list = new Scroll(Layout.Grid(Columns, gap: 12, rowGap: RowGap, padding: new(10, Top, 10, 10)))
        {
            Place = Wide(Top + 10 + Math.Min(rows, MostRows) * (RowHeight + RowGap) - RowGap),
            Children = [.. directors.Select(CardOf)],
        };
        list.Shift = new(0, directors.FindIndex(director => director.IsCanUpGrade()) / Columns * (RowHeight + RowGap)); // the first who can rise is in sight
        return new Card(Texts.Directors, Close)
        {
            Place = Centre(0, -10, 714),
            Children =
            [
                tabs,
                list,
                new LabelButton(Texts.MoreCards, () => MainUI.OpenShopFor<DirectorPanel>(ProductType.Chest))
                {
                    ShownIf = () => directors.Exists(director => !director.IsFullLevel()),
                },
            ],
        };

        Tab TabOf(int building) => new(() => building > 0 ? Texts.Of($"Building_{building}") : Texts.DirectorsOfNoBuilding(), new Widget())
        {
            Icon = building > 0 ? Icons.Find(UpgradeManager.Instance.GetBuildIcon(building)) : Icons.Person,
            Waiting = () => Waiting(directors.Where(director => director.directorData.OnBuildId == building)),
        };

        DirectorCard CardOf(Director director) => new(director.View, () => UIManager.Open<DirectorUpgardePanel>(panel => panel.Director = director))
        {
            ShownIf = () => tabs.Current == 0 || buildings[tabs.Current - 1] == director.directorData.OnBuildId,
        };
    }

    private static int Waiting(IEnumerable<Director> directors) => directors.Count(director => director.IsCanUpGrade());
}
