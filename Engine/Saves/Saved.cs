namespace Engine;

/// <summary>One saved key with its type and its value when nothing is saved yet.</summary>
public sealed class Saved<T>(string name, T missing) where T : notnull
{
    public string Name => name;

    public T Value
    {
        get => Stage.Current.Saves.Get(name, missing);
        set => Stage.Current.Saves.Set(name, value);
    }
}
