namespace Game;

/// <summary>The ad offers on the home screen. None are made yet, so no boost ever runs.</summary>
public sealed class AdsCtrl : SingleInstance<AdsCtrl>
{
    /// <summary>Buildings pay double.</summary>
    public bool IsADSDouble { get; set; }

    /// <summary>Nuns walk faster.</summary>
    public bool IsADSNunTime { get; private set; }

    /// <summary>Meals take less time.</summary>
    public bool IsADSHunger { get; private set; }

    /// <summary>Offers waiting for their visitor, first come first.</summary>
    public List<int> AdsIsEnable { get; } = [];

    public static void DailyRefresh() { }

    public void InIt() { }
    public void EventInit() { }
    public void UnlockAdsItemByAdsTag(ADSTag tag) { }
}
