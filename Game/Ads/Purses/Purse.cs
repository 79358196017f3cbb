namespace Game;

/// <summary>A sum that a film brings. How much it is is drawn when the player sees it, and it is given once.</summary>
public sealed class Purse
{
    private readonly ADSTag tag;
    private bool isGiven;

    public Purse(ADSTag tag)
    {
        this.tag = tag;
        var terms = GameManager.Instance.GetStarLevelConfig();
        Amount = Type switch
        {
            ResourcesType.Money => GameManager.Instance.AdsMoneyResult(),
            ResourcesType.Coin => Draw(terms.OneSumCoins),
            _ => Draw(terms.OneSumDiamonds),
        };
    }

    public Currency Amount { get; }

    public ResourcesType Type => TypeOf(tag);

    /// <summary>What the film is for, in reports.</summary>
    public string Placement => $"{Place}Ads_{(Type == ResourcesType.Diamond ? "Diamonds" : Type)}";

    /// <summary>Whether it came through the air, with a visitor or by itself, and did not lie in the grass.</summary>
    public bool IsBrought => Place != "scene_";

    private string Place => tag switch
    {
        ADSTag.Ads_SceneMoney or ADSTag.Ads_SceneCoin or ADSTag.Ads_SceneDiamond => "scene_",
        ADSTag.Ads_FlySumOfMoney or ADSTag.Ads_FlySumOfCoin or ADSTag.Ads_FlySumOfDiamonds => "fly_",
        _ => "",
    };

    public static ResourcesType TypeOf(ADSTag tag) => tag switch
    {
        ADSTag.Ads_ASumOfCoin or ADSTag.Ads_SceneCoin or ADSTag.Ads_FlySumOfCoin => ResourcesType.Coin,
        ADSTag.Ads_ASumOfDiamonds or ADSTag.Ads_SceneDiamond or ADSTag.Ads_FlySumOfDiamonds => ResourcesType.Diamond,
        _ => ResourcesType.Money,
    };

    public static Shape ShapeOf(ResourcesType type) => type switch
    {
        ResourcesType.Coin => Furniture.BagOfCoins,
        ResourcesType.Diamond => Furniture.BagOfGemstones,
        _ => Furniture.PileOfMoney,
    };

    public void Give()
    {
        if (isGiven) return;
        isGiven = true;
        Rewards.Collect(Type, Amount, IsBrought ? "VIPAdsRewards" : $"{tag}");
    }

    private static Currency Draw(int[] amounts) => new(amounts[Stage.Current.Random.Next(amounts.Length)]);
}
