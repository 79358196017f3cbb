namespace Game;

/// <summary>Turns the sheet of a building over: on its back are those who lead it. It is there as soon as the player knows of directors.</summary>
public sealed class DirectorTab : Button
{
    public DirectorTab(UpgradePanel panel) : base(Skins.Tab)
    {
        Floats = true;
        Place = TopRight(82, -34, 170, 62);
        Look = () => panel.ShowsLeaders ? Skins.OpenTab : Skins.Tab;
        ShownIf = () => GameManager.Instance.mainUI?.GetTag("ManageBtn") is HudButton { IsThere: true } && Leaders(panel).Count > 0;
        Clicked = () => panel.ShowsLeaders = !panel.ShowsLeaders;
        Children =
        [
            new Image(Icons.Director) { Place = Left(8, 44, 44), IsGhost = true },
            new Text(Texts.Directors, Styles.TabName) { Place = Fill(56, 2, 10, 6), Align = Align.Centre },
            new Badge(() => Leaders(panel).Count(director => director.IsCanUpGrade())),
        ];
    }

    private static List<Director> Leaders(UpgradePanel panel) => DirectorManager.Instance.GetDirectorsByBuilding(panel.BuildingId);
}
