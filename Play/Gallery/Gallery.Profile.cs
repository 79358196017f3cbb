namespace Play;

// Who the player is to others, and what he has won.
public static partial class Gallery
{
    /// <summary>All heads and all trophies.</summary>
    [Wide]
    public static void Faces(Stage stage) => stage.Screen.Node.Add(new Image(new Skin(Palette.Cream, 0xFBE9C8, Palette.Brown, 0))
    {
        Place = Place.Fill(-8),
        Layout = Layout.Column(gap: 30, padding: 50),
        Children =
        [
            new Widget { Layout = Layout.Grid(columns: 5, gap: 20), Children = [.. HeadIcons.All.Select(head => Framed(head, Skins.Portrait, new(250, 250)))] },
            new Widget { Layout = Layout.Row(gap: 20), Children = [.. Trophy.Fair.Select(trophy => Framed(trophy.Icon, Skins.Tile, new(260, 300)))] },
        ],
    });

    /// <summary>Two trophies of the fair are still missing.</summary>
    public static void HonourWalls(Stage stage) => Over(stage, new Card(Say("Wall of honour"), Nothing)
    {
        Place = Place.Centre(0, 0, 714),
        Children =
        [
            new HonourWall(new(TextOf("World_1001_Title"), Trophy.Fair, trophy => trophy.Rank switch { 50 => 3, 20 => 1, 10 => 2, _ => 0 }), Say("Rank")),
            new HonourWall(new(Say("The winter fair"), [], _ => 0) { Coming = Say("Nobody has won anything here yet.") }, Say("Rank")),
        ],
    });

    /// <summary>Two trophies light up that have just been won.</summary>
    public static void TrophyLights(Stage stage)
    {
        HonourWalls(stage);
        stage.Screen.Node.Find<HonourWall>()!.Reveal(Trophy.Fair[1], Trophy.Fair[2]);
        stage.Play(seconds: 1.2f);
    }

    /// <summary>The silver hen has just landed.</summary>
    public static void TrophyLands(Stage stage)
    {
        Over(stage);
        stage.Screen.Node.Add(new TrophyFall(Trophy.Fair[3], 4, Say("What a place!"), Say("Rank"), Say("Wonderful"), Nothing));
        stage.Play(seconds: 1.4f);
    }

    /// <summary>Two of three places on the shelf are taken.</summary>
    public static void PlayerCard(Stage stage) => Over(stage, CardOfBerta());

    /// <summary>The third is being chosen.</summary>
    public static void PlayerCardOpen(Stage stage)
    {
        var card = CardOfBerta();
        card.Choose();
        Over(stage, card);
    }

    /// <summary>A new name costs something, a new face does not.</summary>
    public static void PlayerFace(Stage stage) => Over(stage, new ProfileEditor(Say("Who are you?"), () => 3, _ => { }, Nothing)
    {
        Renaming = new("Sister Berta", Say("Your name"), Say("Change the name"), Price.Of(ResourcesType.Diamond, () => new(100)), _ => { }),
    });

    private static BusinessCard CardOfBerta() => new(new(Say("Sister Berta"), () => 3)
    {
        Id = () => "ID 4711-0815",
        Shown = () => [Trophy.Fair[4], Trophy.Fair[2]],
        Won = Trophy.Fair,
        Toggle = _ => { },
        Edit = Nothing,
        Save = Nothing,
    }, Say("My card"), Say("Which are you proudest of?"), Say("No trophies yet."), Say("Keep it so"), Nothing);
}
