namespace Game;

/// <summary>Everything that is offered for a film outside of panels. Names and numbers stand in saved keys and tables.</summary>
public enum ADSTag
{
    None = 0,

    // Somebody comes from the sky and brings it.
    Ads_ASumOfMoney = 1,
    Ads_ASumOfDiamonds = 5,
    Ads_ASumOfCoin = 6,

    Ads_Double = 4,

    // Help for a while, or at once.
    Ads_MoveSpeed = 7,
    Ads_Civilians = 12,
    Ads_Hunger = 17,
    Ads_Candle = 18,

    // It lies in the grass.
    Ads_SceneMoney = 8,
    Ads_SceneCoin = 9,
    Ads_SceneDiamond = 10,

    // It flies past.
    Ads_FlySumOfMoney = 19,
    Ads_FlySumOfCoin = 20,
    Ads_FlySumOfDiamonds = 21,

    Ads_EventASumOfMoney = 22,
    Ads_EventASumOfDirectorExp = 23,
}
