namespace Play;

public static partial class Gallery
{
    /// <summary>What stands before the arsenal and beside the medical room, at each of its ten steps.</summary>
    [Wide]
    public static void ProudSteps(Stage stage)
    {
        const int Columns = 5;
        Ground(stage, 13);
        foreach (var (i, shape) in Furniture.WarBanners.Concat(Furniture.HerbGardens).Index())
            stage.Root.Add(new Model(shape) { At = Spot(4.2f * (i % Columns) - 3.6f, 1.9f * (i / Columns) - 0.6f) });
        stage.Play(seconds: 1);
    }
}
