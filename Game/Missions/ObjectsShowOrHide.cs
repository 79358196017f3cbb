namespace Game;

/// <summary>Hands and arrows in the world that point at something. What stands below it is a hint, called by its name; none does, so none appears.</summary>
public sealed class ObjectsShowOrHide : SingleInstance<ObjectsShowOrHide>
{
    public void ShowObj(string key, Vector3 position)
    {
        if (Find(key) is not { } hint) return;
        hint.Active = true;
        hint.Position = position;
    }

    public void Hide(string key)
    {
        if (Find(key) is { } hint) hint.Active = false;
    }

    private Node? Find(string key) => Node.Children.LastOrDefault(hint => hint.Name == key);
}
