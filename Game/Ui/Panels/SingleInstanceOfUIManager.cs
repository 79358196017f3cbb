namespace Game;

/// <summary>A manager that belongs to the interface and stands beside it, below one node for all of them.</summary>
public abstract class SingleInstanceOfUIManager<T> : SingleInstance<T> where T : SingleInstanceOfUIManager<T>, new()
{
    private const string Folder = "Manager";

    protected override Node Home
    {
        get
        {
            if (UIManager.IsNull()) return Stage.Current.Root;
            var parent = UIManager.Instance.Node.Parent!;
            if (parent.Children.FirstOrDefault(child => child.Name == Folder) is { } found) return found;
            var folder = new Node(Folder);
            parent.Add(folder);
            return folder;
        }
    }
}
