namespace Game;

/// <summary>A dish: another one of its kinds each time it is served.</summary>
public sealed class FoodProp : Component
{
    public FoodProp(params Node[] gameObjects) => Children = gameObjects;

    protected override void OnEnable()
    {
        int served = Stage.Random.Next(Children.Count);
        for (int i = 0; i < Children.Count; i++) Children[i].Active = i == served;
    }
}
