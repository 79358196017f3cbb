namespace Play;

// How things are shown that have no entry of their own.
public static partial class Gallery
{
    private const float TowardsUs = 150, Closest = 2.5f;

    private static void ShowWidget(Stage stage, Widget widget)
    {
        stage.Screen.Node.Add(new Image(Skins.Card) { Place = Place.Fill(20), Children = [widget] });
        stage.Play(seconds: 1);
    }

    /// <summary>Puts something on a lawn and the camera in front of it.</summary>
    private static void Stand(Stage stage, Component thing)
    {
        if (thing.Node.Parent is null) stage.Root.Add(thing);
        stage.Play(seconds: 1);
        Frame(stage);
        stage.Root.Add(Garden.Lawn());
    }

    private static void Meet(Stage stage, CharacterType who)
    {
        var person = CharacterManager.Instance.CreateCharacter(default, who);
        person.Yaw = TowardsUs;
        Stand(stage, person);
    }

    /// <summary>Six people at six moments of a motion.</summary>
    private static void Perform(Stage stage, Motion motion)
    {
        const int Moments = 6;
        for (int i = 0; i < Moments; i++)
        {
            var person = CharacterManager.Instance.CreateCharacter(new(1.4f * (i % 2), 0, 2 * (i / 2)), CharacterType.Civilian);
            person.Yaw = TowardsUs;
            stage.Frame(0);
            person.Node.Find<Figure>()?.Show(motion, i / (float)Moments);
        }
        Frame(stage);
        stage.Root.Add(Garden.Lawn());
    }

    private static void Throw(Stage stage, Spray spray)
    {
        stage.Frame(1 / 60f);
        stage.Camera.Size = 5;
        stage.Camera.Target = Vector3.UnitY;
        stage.Root.Add(Garden.Lawn());
        stage.Drawables.Particles.Emit(spray, Vector3.Zero);
        stage.Play(seconds: spray.Seconds / 3);
    }

    /// <summary>Moves the camera so that it just sees everything there is.</summary>
    private static void Frame(Stage stage)
    {
        var view = stage.Camera.View;
        var (low, high) = new Still([.. Still.Of(stage.Root).Parts.Select(part => (part.Shape, part.Place * view))]).Measure();
        if (low.X > high.X) return;
        var size = high - low;
        stage.Camera.Size = MathF.Max(Closest, 0.55f * MathF.Max(size.Y, size.X * stage.Camera.Screen.Y / stage.Camera.Screen.X));
        Matrix4x4.Invert(view, out var back);
        stage.Camera.Target += Vector3.TransformNormal(((low + high) / 2) with { Z = 0 }, back);
    }
}
