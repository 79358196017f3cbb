namespace Game;

/// <summary>
/// Something that happens once a day. If the clock was ahead when it last happened, it is due again the next day and not only on that later date.
/// </summary>
public sealed class OnceADay(string key)
{
    private readonly Saved<int> last = new(key, 0);

    public bool IsDue
    {
        get
        {
            int today = GameTimeManager.GetTodayIndex();
            if (last.Value > today + 1) last.Value = today; // a journey west brings the day before once more
            return last.Value < today;
        }
    }

    public void Note() => last.Value = GameTimeManager.GetTodayIndex();
}
