namespace Play;

public static partial class Gallery
{
    /// <summary>A sister explains the bell. All else is dark, and a finger shows where to press.</summary>
    public static void Talk(Stage stage)
    {
        BusyHouse(stage);
        GuideMaskController.Instance.Guide(stage.Screen.Node.Find<CivilianButton>()!, GuideType.Circle);
        stage.Screen.Node.Add(new Speech(Speakers.Of(0), Say("Sister Agathe"),
            Say("Hear that? Nothing. Far too quiet for a house like ours! Ring the bell, and the next family comes."))
        {
            Place = Place.Centre(0, 20),
        });
        for (int i = 0; i < 240; i++)
        {
            stage.Frame(1 / 60f);
            stage.Screen.Arrange(); // the finger follows what it points at
        }
    }
}
