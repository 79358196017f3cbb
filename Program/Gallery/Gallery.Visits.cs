namespace Play;

// Those who come for what others have made: nobles and rats.
public static partial class Gallery
{
    /// <summary>The canteen on the day the rats came.</summary>
    public static void Rats(Stage stage)
    {
        Work(stage, new Canteen(), level: 4);
        var holes = stage.Root.FindAll<RatHole>().ToArray();
        holes[1].Storm();
        stage.Play(seconds: 3.1f);
        holes[0].Storm();
        stage.Play(seconds: 3.1f);
        holes[0].Flee();
        stage.Play(seconds: 0.7f);
        var director = Pose(new(-8.2f, 0, 1.5f), CharacterType.Director, 35, "RatTake", 0.3f);
        director.cProp.ShowProp(PropName.Cudgel);
        foreach (var (i, cook) in stage.Root.FindAll<Character>().Where(person => person.Type == CharacterType.CanteenCooker).Index())
            cook.PlayAnimationNow($"Terrified{i % 2 + 1}");
        stage.Play(seconds: 0.4f);
        (stage.Camera.Target, stage.Camera.Size) = (new(-2.4f, 0.6f, 1.8f), 5.4f);
    }

    public static void Terrace(Stage stage)
    {
        BuyEverything(stage);
        stage.Play(seconds: 176);
        LookFromAfar(stage);
        Approach(stage, BuildManager.Instance.GetBuild(BuildUnitId.Canteen)!, new(10.9f, 1.1f, -3.4f), 4.4f);
    }
}
