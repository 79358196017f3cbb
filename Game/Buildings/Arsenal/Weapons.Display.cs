namespace Game;

// How weapons stand and lie when nobody wears them.
public static partial class Weapons
{
    private const float Quarter = MathF.PI / 2;

    /// <summary>Puts the weapon of that name on a board, its best side ahead.</summary>
    public static void Display(Node node, string name)
    {
        var (at, turn, scale) = name switch
        {
            "shield" => (new Vector3(0, 0.27f, 0.05f), Turns.FromYaw(90), 0.9f),
            "sword3" => (new(0, 0.27f, 0.05f), Turns.FromYaw(90), 0.62f),
            "helmet" => (new(0, -0.21f, 0), Quaternion.Identity, 0.56f),
            "armour" => (new(0, -0.27f, 0), Quaternion.Identity, 0.68f),
            _ => (new(0, 0.56f, 0), Quaternion.Concatenate(Quaternion.CreateFromAxisAngle(Vector3.UnitX, Quarter), Turns.FromYaw(90)), 0.78f),
        };
        node.At += at;
        (node.Turn, node.Scale) = (Quaternion.Concatenate(turn, node.Turn), scale);
    }

    /// <summary>Lays it flat, as it is forged.</summary>
    public static void Lay(Node node, string name)
    {
        (node.At, node.Turn, node.Scale) = name switch
        {
            "shield" or "sword3" => (new Vector3(0, 0.1f, 0), Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -Quarter), 0.8f),
            "helmet" => (new(0, -0.19f, 0), Turns.FromYaw(180), 0.5f),
            "armour" => (new(0, -0.22f, 0), Turns.FromYaw(180), 0.56f),
            _ => (new(-0.34f, 0.03f, 0), Quaternion.Concatenate(Quaternion.CreateFromAxisAngle(Vector3.UnitZ, Quarter), Turns.FromYaw(90)), 1.05f),
        };
    }
}
