namespace Play;

// Those who make something: smiths and doctors at their work.
public static partial class Gallery
{
    private const float Ahead = 0, Aside = 90, Back = 180;

    /// <summary>Who works in a building, from near.</summary>
    public static void Smithy(Stage stage) => WorkNear(stage, new Arsenal(), new(-0.2f, 1, 1.3f), 3.4f);

    public static void Brewery(Stage stage) => WorkNear(stage, new BrewingHouse(), new(1.2f, 0.8f, 0.8f), 3.4f);

    public static void Ward(Stage stage) => WorkNear(stage, new MedicalRoom(), new(0.4f, 0.7f, -1.9f), 4.2f);

    /// <summary>At night one sees from afar that somebody works.</summary>
    public static void NightShift(Stage stage)
    {
        WorkNear(stage, new Arsenal(), new(0.2f, 1.2f, -0.1f), 5.6f);
        Darken(stage);
    }

    private static void WorkNear(Stage stage, BuildSceneBase building, Vector3 look, float size)
    {
        Work(stage, building, level: 5);
        Approach(stage, building, look, size);
    }

    /// <summary>A nurse with a cart.</summary>
    private static Character Push(Vector3 at, float yaw)
    {
        var (cart, nurse) = (new Handcart { At = at, Yaw = yaw }, Pose(default, CharacterType.Nurse, Ahead, "PushCart", 0.1f));
        Stage.Current.Root.Add(cart);
        cart.Handles.Add(nurse);
        return nurse;
    }

    /// <summary>Somebody who stays where he is put, at a moment of what he does.</summary>
    private static Character Pose(Vector3 at, CharacterType type, float yaw, string motion, float share = 0)
    {
        var person = CharacterManager.Instance.CreateCharacter(at, type);
        person.Yaw = yaw;
        person.PlayAnimationNow(motion);
        person.Node.Find<Figure>()!.Show(Motions.Find(motion), share);
        return person;
    }
}
