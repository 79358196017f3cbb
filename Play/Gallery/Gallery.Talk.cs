namespace Play;

public static partial class Gallery
{
    /// <summary>A sister explains the bell. All else is dark, and a finger shows where to press.</summary>
    public static void Talk(Stage stage)
    {
        BusyHouse(stage);
        GuideMaskController.Instance.Guide(stage.Screen.Node.Find<BellButton>()!.Bell, GuideType.Circle);
        stage.Screen.Node.Add(new Speech(Speakers.Of(0), Say("Sister Agathe"), Say("Hear that? Nothing. Far too quiet for a house like ours! Ring the bell, and the next family comes."))
        {
            Place = Place.Centre(0, 20),
        });
        stage.Play(seconds: 4);
    }
}
