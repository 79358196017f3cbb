namespace Play;

// Those who make something: smiths and doctors at their work.
public static partial class Gallery
{
    private const float Ahead = 0, Aside = 90, Back = 180;

    private static void FillMedicalRoom(Node hall, int level)
    {
        var at = hall.At;
        int beds = MedicalRoom.OpenBeds(level);
        for (int i = 0; i < beds; i++)
        {
            var bed = at + MedicalRoom.BedPlaces[i];
            if (i == 3 && level > 3) continue; // free: a cart is on its way
            var seat = new Node { At = bed, Yaw = Back, Children = [MedicalRoom.PatientSeat()] };
            Stage.Current.Root.Add(seat);
            seat.Children[0].Add(Pose(default, CharacterType.patient, Ahead, i == 0 ? "Operation_2_Feedback" : "BedLie", 0.3f * i));
            seat.Children[0].Add(new Model(Furniture.SickCover));
            if (i > level / 2 || i == 1) continue;
            Pose(bed + MedicalRoom.BedToDoctor, CharacterType.Doctor, Back, "Stitching", 0.2f + 0.3f * i);
            Pose(bed + MedicalRoom.BedToDoctor + MedicalRoom.DoctorToNurse, CharacterType.Nurse, Back, "NurseWork_2", 0.1f);
        }
        if (level >= 2)
        {
            var clumsy = Pose(at + new Vector3(3.1f, 0, 0.9f), CharacterType.Doctor, TowardsUs, "Fumbling", 0.3f);
            clumsy.Node.Add(new SlipperyThermometer(clumsy.Node.Find<Figure>()!));
            Pose(at + new Vector3(1.7f, 0, 1.1f), CharacterType.Nurse, 110, "Treified1", 0.1f);
        }
        Push(at + new Vector3(0.1f, 0, -4.2f), Ahead, isLoaded: true);
        for (int i = 0; i < Math.Min(level, 4) - 1; i++) Push(at + MedicalRoom.CartPlaces[i], Back, isLoaded: false).PlayAnimation("Idle");
        for (int i = 0; i < Math.Min(level + 1, 5); i++)
            if (i == 2 && level > 1) Stage.Current.Root.Add(Mourn(at + MedicalRoom.WaitingPlaces[i]));
            else if (i % 2 == 0) Pose(at + MedicalRoom.WaitingPlaces[i] - 0.42f * Vector3.UnitY, CharacterType.patient, Back, "BedLie");
            else Pose(at + MedicalRoom.WaitingPlaces[i], CharacterType.patient, TowardsUs, $"SickWalk_{i % 3 + 1}", 0.2f);
    }

    /// <summary>The same from near: Smithy, Brewery, Ward.</summary>
    public static void Smithy(Stage stage) => WorkNear(stage, new Arsenal(), new(-0.2f, 1, 1.3f), 3.4f);

    public static void Brewery(Stage stage) => WorkNear(stage, new BrewingHouse(), new(1.2f, 0.8f, 0.8f), 3.4f);

    public static void Ward(Stage stage) => Approach(stage, Show(stage, BuildingType.MedicalRoom, level: 5), new(0.4f, 0.7f, -1.9f), 4.2f);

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

    private static Node Mourn(Vector3 at)
    {
        var grave = Theme.Now.Grave();
        (grave.At, grave.Yaw) = (at, Back);
        return grave;
    }

    /// <summary>A nurse with a cart.</summary>
    private static Character Push(Vector3 at, float yaw, bool isLoaded)
    {
        var (cart, nurse) = (new Handcart { At = at, Yaw = yaw }, Pose(default, CharacterType.Nurse, Ahead, "PushCart", 0.1f));
        Stage.Current.Root.Add(cart);
        cart.Handles.Add(nurse);
        if (isLoaded) cart.Seat.Add([Pose(default, CharacterType.patient, Ahead, "BedLie"), new Model(Furniture.SickCover)]);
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
