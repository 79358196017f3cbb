namespace Game;

/// <summary>A man who sits on a bench with his own coins until the house hires him. A tap leads to his terms, once there is a shop.</summary>
public sealed class Treasurer : Component, ITappable
{
    private const float Seat = 0.43f;

    private static readonly Look look = new(Heads.Head(0xC9C0C7, Heads.Short, Heads.Glasses), Clothes.Work(0x4E8F4A, Palette.Gold));

    private static readonly Shape Savings = new(static mesh =>
    {
        foreach (var (x, z, height) in ((float, float, int)[])[(0, 0, 7), (0.2f, 0.06f, 4), (0.06f, 0.2f, 2)])
            for (int i = 0; i < height; i++) mesh.Coin(new(x, 0.045f * i, z), Palette.Gold);
    });

    public Treasurer()
    {
        Node.Attach(new Collider(new(1.7f, 1.8f, 1.2f)));
        Children = [new Figure(Motions.Find("Sit")) { Limbs = look.Dress(Outfit.Everyday) }, new Model(Savings) { At = new(0.5f, Seat, -0.05f) }];
    }

    public bool Tap()
    {
        if (GameManager.Instance.mainUI?.GetTag("ShopBtn") is not { IsUnlock: true }) return false;
        MainUI.OpenShop(ProductType.ShopSaleManager);
        return true;
    }

    protected override void OnCreate()
    {
        Listen(GameManager.InitFinishAction, GoWhenHired);
        Hear<ProductBought>(_ => GoWhenHired());
    }

    private void GoWhenHired() => Active = !ShopManager.Instance.IsIncomeManager();
}
