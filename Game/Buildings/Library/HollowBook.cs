namespace Game;

/// <summary>A book as large as a bed with coins between its covers. <paramref name="fill"/> says how full it is, from 0 to 1.</summary>
public sealed class HollowBook(Shape book, Func<float> fill) : Component
{
    private readonly Model[] coins = [.. Furniture.VaultCoins.Select(amount => new Model(amount) { Active = false })];

    protected override void OnCreate() => Node.Add([new Scenery(book), .. coins]);

    // The first coin is seen at once, the last heap only when there is no room for more.
    protected override void OnUpdate()
    {
        int heap = fill() is > 0 and var share ? (int)(share * (coins.Length - 1)) : -1;
        for (int i = 0; i < coins.Length; i++) coins[i].Active = i == heap;
    }
}
