namespace Game;

/// <summary>How the pretend store behaves. Everything that can go wrong with a real one can be played here. Times are in seconds.</summary>
[Table("GameData/shop_store")]
public sealed record StoreRules
{
    /// <summary>Until it tells its prices; below 0 it never does.</summary>
    public float pricesAfter = 1;

    /// <summary>Until it asks whether the player wants to pay.</summary>
    public float asksAfter = 0.5f;

    /// <summary>Until it answers that he has.</summary>
    public float answersAfter;

    /// <summary>So many times it refuses. Below 0 it always does.</summary>
    public int refusals;
}
