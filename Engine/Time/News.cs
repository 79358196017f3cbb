namespace Engine;

/// <summary>
/// What happens is told here once, as a small record, by whoever does it. Whoever cares hears it with <c>Hear&lt;DoorOpened&gt;(...)</c>, in the same
/// moment and for as long as he lives; the teller knows none of them.
/// </summary>
public sealed class News
{
    private readonly Dictionary<Type, object> signals = [];

    public void Tell<T>(T news) where T : notnull
    {
        if (signals.GetValueOrDefault(typeof(T)) is Signal<T> signal) signal.Send(news);
    }

    internal Signal<T> Of<T>() where T : notnull
    {
        if (signals.GetValueOrDefault(typeof(T)) is not Signal<T> signal) signals[typeof(T)] = signal = new Signal<T>();
        return signal;
    }
}
