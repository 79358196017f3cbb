namespace Play;

public static partial class Gallery
{
    /// <summary>Every drawing of the HUD.</summary>
    public static void Drawings(Stage stage) => stage.Screen.Node.Add(new Image(Skins.Card)
    {
        Place = Place.Fill(20),
        Children =
        [
            new Widget
            {
                Layout = Layout.Grid(columns: 7, gap: 16),
                Children =
                [
                    .. typeof(Icons).GetFields().Select(field => new Image(Skins.Side)
                    {
                        OwnSize = new(84, 84),
                        Children = [new Image((Picture)field.GetValue(null)!) { Place = Place.Centre(0, 3, 62, 62) }],
                    }),
                ],
            },
        ],
    });
}
