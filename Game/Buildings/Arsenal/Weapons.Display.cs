namespace Game;

// How weapons are worn, stand on a board and lie on an anvil.
public static partial class Weapons
{
    /// <summary>Great weapons are carried on the back: the hands are full with others.</summary>
    public static void Wear(Node node, string name)
    {
        if (name == "sword2")
            (node.At, node.Turn, node.Scale) = (new(0.5f, 1.28f, -0.46f), Quaternion.Concatenate(Turns.FromYaw(-90), Turn(Vector3.UnitZ, 55)), 1.5f);
        if (name == "sword3") (node.At, node.Turn) = (new(0, 0.56f, -0.2f), Turns.FromYaw(-90));
    }

    /// <summary>Puts the weapon of that name on a board, its best side ahead. A sword stands on its pommel: the next board would hide a hilt above.</summary>
    public static void Display(Node node, string name)
    {
        var pointUp = Quaternion.Concatenate(Turn(Vector3.UnitX, -90), Turns.FromYaw(90));
        var (at, turn, scale) = name switch
        {
            "shield" => (new Vector3(0, 0.27f, 0.05f), Turns.FromYaw(90), 0.9f),
            "sword3" => (new(0, 0.27f, 0.05f), Turns.FromYaw(90), 0.62f),
            "helmet" => (new(0, -0.21f, 0), Quaternion.Identity, 0.56f),
            "armour" => (new(0, -0.27f, 0), Quaternion.Identity, 0.68f),
            "sword2" => (new(0, 0.13f, 0), pointUp, 0.5f),
            _ => (new(0, 0.1f, 0), pointUp, 0.64f),
        };
        node.At += at;
        (node.Turn, node.Scale) = (Quaternion.Concatenate(turn, node.Turn), scale);
    }

    /// <summary>Lays it flat, as it is forged and carried to its shelf.</summary>
    public static void Lay(Node node, string name)
    {
        (node.At, node.Turn, node.Scale) = name switch
        {
            "shield" or "sword3" => (new Vector3(0, 0.1f, 0), Turn(Vector3.UnitZ, -90), 0.8f),
            "helmet" => (new(0, -0.19f, 0), Turns.FromYaw(180), 0.5f),
            "armour" => (new(0, -0.22f, 0), Turns.FromYaw(180), 0.56f),
            _ => (new(-0.34f, 0.03f, 0), Quaternion.Concatenate(Turn(Vector3.UnitZ, 90), Turns.FromYaw(90)), 1.05f),
        };
    }

    private static Quaternion Turn(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees));
}
