namespace Game;

/// <summary>What people are made of. Shapes are shared, so a crowd costs no more than the looks in it.</summary>
public static partial class Bodies
{
    /// <summary>The limb that turns and moves all others.</summary>
    public const int Whole = 0;
    public const int Trunk = 1, Head = 2, LeftArm = 3, RightArm = 4, LeftFoot = 5, RightFoot = 6;

    /// <summary>From this limb on comes what only this person has.</summary>
    public const int Own = 8;

    private const float ArmLean = 28;

    /// <summary>Where a hand is, seen from its shoulder.</summary>
    public static readonly Vector3 Hand = new(0, -0.46f, 0);

    /// <summary>Somebody with that head in those clothes, and with what is his own.</summary>
    public static Limb[] Dress(Shape head, Clothes clothes, params Limb[] own) =>
    [
        new(null),
        new(clothes.Robe, default, Whole),
        new(head, new(0, 0.95f, 0), Trunk),
        new(clothes.Sleeve, new(-0.22f, 0.82f, 0), Trunk) { Lean = -ArmLean },
        new(clothes.Sleeve, new(0.22f, 0.82f, 0), Trunk) { Lean = ArmLean },
        new(clothes.Shoe, new(-0.13f, 0, 0), Whole),
        new(clothes.Shoe, new(0.13f, 0, 0), Whole),
        new(clothes.Hat, default, Head),
        .. own,
    ];
}
