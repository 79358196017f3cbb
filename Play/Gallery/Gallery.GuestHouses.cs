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

    private static void FillPark(Node hall, int level)
    {
        foreach (var (i, seat) in hall.Find<CloudSwings>()!.Seats.Index())
            if (i % 4 != 3) Ride(seat, CharacterType.Civilian, "Sit", i % 3);
        foreach (var boat in hall.FindAll<SwanBoat>().ToArray())
            foreach (var seat in boat.Seats) Ride(seat, CharacterType.VIP, "Sit", 0);
        var seesaw = hall.Find<Seesaw>()!;
        Ride(seesaw.Seats[0], CharacterType.VIP, "Sit", 3);
        Ride(seesaw.Seats[1], CharacterType.Civilian, "Sit", 3).IsChild = true;
        for (int i = 0; i < Math.Min(3, level); i++)
        {
            var child = Guest(hall, CharacterType.Civilian,
                Park.BouncyCloud + new Vector3(0.62f * MathF.Sin(i * 2.1f), level > 1 ? 0.5f : 0.14f, 0.62f * MathF.Cos(i * 2.1f)), 120 + 30 * i,
                "EmotionHappy");
            child.IsChild = true;
        }
        foreach (var (at, yaw) in Park.Benches.Take(level - 1))
            foreach (int side in (int[])[-1, 1])
                Guest(hall, CharacterType.Civilian, at + Vector3.Transform(new(side * 0.4f, 0, 0.04f), Turns.FromYaw(yaw)), yaw,
                    "Sit").SetAnimationInt("LiveHouse", level % 3);
        foreach (var place in Park.Queue.Take(2 + level)) Guest(hall, CharacterType.Civilian, place, 90, "Idle").IsChild = (int)(place.X * 10) % 3 == 0;
        if (level >= 2) Guest(hall, CharacterType.CanteenCooker, Park.IceCart + new Vector3(-0.1f, 0, 0.75f), 180, "Talk1");
        Guest(hall, CharacterType.Civilian, new(1.9f, 0, -4), 20, "Talk2").IsChild = true;
        Guest(hall, CharacterType.VIP, new(-1.9f, 0, -1.7f), 150, "Idle");
        Guest(hall, CharacterType.VIP, new(-1, 0, -1.9f), 190, "Talk3");
        Guest(hall, CharacterType.Nun, new(0.2f, 0, 0.6f), 140, "Idle");
    }

    /// <summary>Somebody who moves with his seat.</summary>
    private static Character Ride(Node seat, CharacterType type, string motion, int joy)
    {
        var person = Pose(default, type, Ahead, motion);
        seat.Add(person.Node);
        person.SetAnimationInt("LiveHouse", joy);
        return person;
    }

    private static Character Guest(Node hall, CharacterType type, Vector3 at, float yaw, string motion) =>
        Pose(hall.At + at, type, yaw, motion, 0.37f * (at.X + 9) % 1);
}
