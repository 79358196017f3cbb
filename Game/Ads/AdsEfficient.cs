namespace Game;

/// <summary>What the speed boosts change. None runs, so nobody walks faster.</summary>
public sealed class AdsEfficient : SingleInstance<AdsEfficient>
{
    /// <summary>Times everybody's walking speed.</summary>
    public static ref float speedAd => ref Instance.speed;

    private float speed = 1;
}
