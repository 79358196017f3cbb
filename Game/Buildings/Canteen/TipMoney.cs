namespace Game;

/// <summary>The money on a full tip box, waiting for a tap.</summary>
public sealed class TipMoney : Component, ITappable
{
    private readonly Canteen canteen;

    public TipMoney(Canteen canteen)
    {
        this.canteen = canteen;
        Active = false;
        Node.Attach(new Collider(new(1.4f, 2.5f, 1.4f), foot: new(0, -0.95f, 0))); // with the box below
        Children = [new Model(Furniture.TipMoney)];
    }

    public bool Tap()
    {
        canteen.RayClickMoney();
        return true;
    }
}
