using Engine;
using Game;

namespace Tests;

public sealed class PoolTests
{
    private readonly Stage stage = new();

    [Fact]
    public void A_pool_keeps_a_hundred_spare_things_and_hands_out_the_oldest_that_still_exists()
    {
        var pool = new GameObjectPool(() => new Node());
        var things = Enumerable.Range(0, 101).Select(_ => pool.GetGameObject()).ToArray();
        foreach (var thing in things) pool.RemoveGameObject(thing);
        Assert.Equal([things[100]], things.Where(thing => thing.IsDestroyed));

        things[0].Destroy();
        Assert.Same(things[1], pool.GetGameObject());
    }

    [Fact]
    public void A_thing_with_a_lifetime_comes_back_by_itself()
    {
        PoolManager.Instance.CreateObjectPool("Steps", () => new Node());
        var first = PoolManager.Instance.GetGameObject("Steps", lifetTime: 1);
        stage.Play(seconds: 0.9f);
        Assert.NotSame(first, PoolManager.Instance.GetGameObject("Steps", lifetTime: 1));

        stage.Play(seconds: 0.2f);
        Assert.Same(first, PoolManager.Instance.GetGameObject("Steps", lifetTime: 1));
    }
}
