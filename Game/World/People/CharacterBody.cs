namespace Game;

/// <summary>Where on a body things hang.</summary>
public enum BodyType
{
    Head = 0,
    Body = 1,
    LeftHand = 2,
    RightHand = 3,
    LeftFoot = 4,
    RightFoot = 5,
}

/// <summary>The places of a body that things hang on, and what it wears and carries there.</summary>
public sealed class CharacterBody(Character character, Figure figure)
{
    private static readonly int[] Limbs = [Bodies.Head, Bodies.Trunk, Bodies.LeftArm, Bodies.RightArm, Bodies.LeftFoot, Bodies.RightFoot];

    private readonly Dictionary<BodyType, Node> hands = [];
    private readonly Dictionary<string, Node> weapons = [];

    /// <summary>What is carried in both arms. Its children are shown one by one: bowls, sheaves or casks.</summary>
    public Node Burden => field ??= Hang(BodyType.Body, Carried.For(character.Type));

    /// <summary>What people of the dark world wear, hidden at first: shackles, handcuffs, a symbol, horns, a tail and wings.</summary>
    public IReadOnlyList<Node> CharPropMeshList =>
        field ??= [.. Carried.Devilish.Select(piece => Hang(piece.On, new Node { Active = false, Components = [new Model(piece.Shape)] }))];

    /// <summary>A node that moves with that part of the body.</summary>
    public Node GetObj(BodyType bodyType)
    {
        var bone = figure.Bone(Limbs[(int)bodyType]);
        if (bodyType is not (BodyType.LeftHand or BodyType.RightHand)) return bone;
        if (!hands.TryGetValue(bodyType, out var hand)) bone.Add(hands[bodyType] = hand = new Node($"{bodyType}") { At = Bodies.Hand });
        return hand;
    }

    /// <summary>Puts on the weapon or the armour of that name, as it looks at that level of its smith.</summary>
    public void ShowWeapon(string name, int level)
    {
        if (Weapons.Find(name, level) is not { } piece) return;
        if (weapons.Remove(name, out var last)) last.Destroy();
        weapons[name] = Hang(piece.On, new Model(piece.Shape));
        Weapons.Wear(weapons[name], name);
    }

    private Node Hang(BodyType on, Node thing)
    {
        GetObj(on).Add(thing);
        return thing;
    }
}
