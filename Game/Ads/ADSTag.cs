namespace Game;

/// <summary>The ad offers of a world. The number is the offer's id in the world's table.</summary>
public enum ADSTag
{
    Ads_Double = 4,
    Ads_Candle = 18,
    Ads_EventASumOfMoney = 22,
    Ads_EventASumOfDirectorExp = 23,
}
