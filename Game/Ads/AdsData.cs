namespace Game;

/// <summary>The timers of the ad offers of a world. None runs.</summary>
public sealed class AdsData : SingleInstance<AdsData>
{
    public void InitData() { }
}
