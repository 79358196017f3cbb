namespace Game;

/// <summary>
/// Something that happens once in each day or week. If it last happened in one that lies ahead, the clock was wrong then or is wrong now: so it is due again
/// in the next, and not in that one if the clock comes straight back to it.
/// </summary>
/// <param name="count">The number of the day or week that it is now.</param>
public class OnceInEach(string key, Func<int> count)
{
    private readonly Saved<int> last = new(key, 0), ahead = new(key + "_ahead", 0);

    public bool IsDue
    {
        get
        {
            int now = count();
            if (last.Value > now + 1) (ahead.Value, last.Value) = (last.Value, now); // a journey west brings the day before once more
            return last.Value < now && now != ahead.Value;
        }
    }

    public void Note()
    {
        last.Value = count();
        Stage.Current.Saves.Delete(ahead.Name);
    }
}
