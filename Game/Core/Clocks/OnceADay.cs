namespace Game;

/// <summary>Something that happens once a day.</summary>
public sealed class OnceADay(string key) : OnceInEach(key, GameTimeManager.GetTodayIndex);
