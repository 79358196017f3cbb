namespace Play;

// Who is in the buildings for guests, and what they do there.
public static partial class Gallery
{
    private static void FillLibrary(Node hall, int level)
    {
        for (int room = 0; room < Math.Min(6, level + 1); room++)
            foreach (int i in (int[])[0, 1])
            {
                var (action, at, yaw, _) = Library.RoomActions[room % 3 == 2 ? 2 * i : i];
                var guest = Guest(hall, CharacterType.VIP, Library.RoomAt(room) + at, yaw, action);
                if (action == "Read") guest.cProp.ShowProp(PropName.Book);
            }
        Guest(hall, CharacterType.VIPNun, new(0, 0, 1.6f), 180, "Idle");
        Guest(hall, CharacterType.VIP, new(-0.2f, 0, -2.6f), 10, "Walk");
    }

    private static Character Guest(Node hall, CharacterType type, Vector3 at, float yaw, string motion) =>
        Pose(hall.At + at, type, yaw, motion, 0.37f * (at.X + 9) % 1);
}
