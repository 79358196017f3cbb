namespace Game;

/// <summary>For classes that nobody lists: whoever writes one has done all there is to do.</summary>
public static class Subclasses
{
    /// <summary>One of each class that derives from <typeparamref name="T"/> and belongs to the same project.</summary>
    public static T[] MakeAll<T>() where T : class =>
        [.. typeof(T).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract).Select(type => (T)Activator.CreateInstance(type)!)];
}
