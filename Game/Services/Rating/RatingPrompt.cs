namespace Game;

/// <summary>
/// Asks at a good moment how the game is liked: when something has just gone well and nothing else is open, and never somebody who has hardly seen it.
/// After an answer the player is not asked again, and "Not now" is one.
/// </summary>
public sealed class RatingPrompt : Component
{
    private const int GrownBuilding = 2, ManyNuns = 4, FirstStar = 5;
    private const float CheerSeconds = 4; // first the house celebrates

    private const string Answered = "Evaluate_Confirm_";

    /// <summary>The player has answered in one of the worlds.</summary>
    public static bool IsAnswered => G.dc.gd.worldConfigs.Any(static world => PlayerPrefsDictionary.GetInt($"{Answered}{world.id}", 0) > 0);

    /// <summary>The player has answered in that world, and be it that he would rather not. Then nobody asks him any more.</summary>
    public static void Skip(int world) => PlayerPrefsDictionary.SetInt($"{Answered}{world}", 1);

    /// <summary>The player has said how many stars it deserves. Those who like it could say so in a store.</summary>
    public static void Confirm(int stars)
    {
        Skip(GameManager.Instance.WorldId);
        Stage.Current.News.Tell(new GameRated(stars));
        if (stars > 3) SDKManager.RequestReview();
    }

    protected override void OnCreate()
    {
        Hear<BuildingEnlarged>(news =>
        {
            if (news.Level == GrownBuilding) Ask("build_condition");
        });
        Hear<BuildingOpened>(news =>
        {
            if (news.Building == BuildUnitId.LiveHouse) Ask("livehouse_condition");
        });
        Hear<UnitRaised>(news =>
        {
            if (news is { Unit: BuildUnitId.ReceptionNumsNumber, Level: ManyNuns }) Ask("nun_condition");
        });
    }

    private void Ask(string occasion)
    {
        if (StarLevelManager.Instance.GetStarLevel() < FirstStar) return;
        string key = $"{occasion}{GameManager.Instance.WorldId}";
        if (IsAnswered || PlayerPrefsDictionary.GetInt(key, 0) != 0) return;
        PlayerPrefsDictionary.SetInt(key, 1);
        Delay(CheerSeconds, () => UIManager.Greet<EvaluatePanel>());
    }
}
