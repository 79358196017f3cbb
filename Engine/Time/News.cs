namespace Engine;

/// <summary>
/// A feature that does something tells it here once, as a small record. Others hear it with <c>Hear&lt;DoorOpened&gt;(...)</c>, at once
/// and as long as they are there. Neither has to know the other. News are classes, since for each kind of struct all this would be compiled anew
/// while the player waits for the game.
/// </summary>
public sealed class News
{
    private readonly Dictionary<Type, object> signals = [];

    public void Tell<T>(T news) where T : class
    {
        if (signals.GetValueOrDefault(typeof(T)) is Signal<T> signal) signal.Send(news);
    }

    internal Signal<T> Of<T>() where T : class
    {
        if (signals.GetValueOrDefault(typeof(T)) is not Signal<T> signal) signals[typeof(T)] = signal = new Signal<T>();
        return signal;
    }
}
