namespace Game;

/// <summary>Ice under a parasol. The seller comes with the cart.</summary>
public sealed class IceCart : Component
{
    private static readonly Vector3 Behind = new(-0.1f, 0, 0.72f);

    public IceCart() => Children = [new Scenery(Furniture.IceCart)];

    protected override void OnStart()
    {
        var seller = CharacterManager.Instance.CreateCharacter(default, CharacterType.CanteenCooker);
        seller.Stand(Vector3.Transform(Behind, Node.World), -Node.Forward);
        seller.PlayAnimation("Talk1");
    }
}
