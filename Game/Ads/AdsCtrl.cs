namespace Game;

/// <summary>The ad offers on the home screen. None are made, so no boost ever runs.</summary>
public sealed class AdsCtrl : SingleInstance<AdsCtrl>
{
    /// <summary>Buildings pay double.</summary>
    public bool IsADSDouble { get; set; }

    /// <summary>Nuns walk faster.</summary>
    public bool IsADSNunTime => false;

    /// <summary>Meals take less time.</summary>
    public bool IsADSHunger => false;

    public static void DailyRefresh() { }

    public void InIt() { }
    public void EventInit() { }
    public void UnlockAdsItemByAdsTag(ADSTag tag) { }
}
