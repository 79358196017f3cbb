namespace Game;

/// <summary>The ad offers of a world. The number is the offer's id in the world's table.</summary>
public enum ADSTag
{
    None,
    Ads_ASumOfMoney,
    Ads_SpeedFast,
    Ads_ReduceCosts,
    Ads_Double,
    Ads_ASumOfDiamonds,
    Ads_ASumOfCoin,
    Ads_MoveSpeed,
    Ads_SceneMoney,
    Ads_SceneCoin,
    Ads_SceneDiamond,
    Ads_Park,
    Ads_Civilians,
    Ads_Bus,
    Ads_Hunger = 17,
    Ads_Candle,
    Ads_FlySumOfMoney,
    Ads_FlySumOfCoin,
    Ads_FlySumOfDiamonds,
    Ads_EventASumOfMoney,
    Ads_EventASumOfDirectorExp,
}
