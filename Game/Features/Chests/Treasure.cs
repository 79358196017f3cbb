namespace Game;

/// <summary>Something that holds a surprise and is opened before the eyes of the player.</summary>
public abstract class Treasure : Component
{
    /// <summary>Passes over to that state.</summary>
    public abstract void Play(Opening state);
}
