namespace Game;

// Help that one film brings: quicker nuns and cooks for a while, families and candles at once.
public sealed partial class AdsCtrl
{
    /// <summary>Minutes of income that come with all help, so that no film is ever in vain.</summary>
    public const int ThanksMinutes = 1;

    private const int MaxShowAdNumber = 2;

    private readonly Dictionary<ADSTag, Boost> boosts = ((ADSTag[])[ADSTag.Ads_MoveSpeed, ADSTag.Ads_Hunger])
        .ToDictionary(tag => tag, tag => new Boost($"{GameManager.Instance.WorldId}{G.Reward}{tag}recordData"));

    /// <summary>Nuns walk and write faster.</summary>
    public bool IsADSNunTime => IsRunning(ADSTag.Ads_MoveSpeed);

    /// <summary>Meals take less time.</summary>
    public bool IsADSHunger => IsRunning(ADSTag.Ads_Hunger);

    /// <summary>How long it would help; directors add to it.</summary>
    public static float LastsFor(ADSTag tag) =>
        (AdsData.Instance.Find(tag)?.Offer.EffectiveTime ?? 0) * (1 + DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.AdsSpeedUpTime));

    /// <summary>Gives what a film was watched for. An amount counts only where it is one of families or candles.</summary>
    public void Help(ADSTag tag, int amount)
    {
        AdsData.Instance.Find(tag)?.Take();
        boosts.GetValueOrDefault(tag)?.Add(LastsFor(tag));
        Rewards.Give(ResourcesType.Income, new Currency(ThanksMinutes), "AdsHelp");
        switch (tag)
        {
            case ADSTag.Ads_Civilians: (BuildManager.Instance.GetBuild(BuildUnitId.Reception) as Reception)?.AdsComeFamily(amount); break;
            case ADSTag.Ads_Candle: Tell(new CandlesLit(amount)); break;
            default: Begin(tag); break;
        }
    }

    /// <summary>Whether an offer of that kind helps the house right now.</summary>
    public bool IsRunning(ADSTag tag) => tag == ADSTag.Ads_Double ? IsADSDouble : boosts.GetValueOrDefault(tag) is { IsRunning: true };

    private void ResumeBoosts()
    {
        foreach (var tag in boosts.Keys.Where(IsRunning)) Begin(tag);
    }

    private void PassBoosts()
    {
        foreach (var (tag, boost) in boosts)
            if (boost.Pass()) End(tag);
    }

    private static void Begin(ADSTag tag)
    {
        if (tag == ADSTag.Ads_MoveSpeed)
        {
            GameSceneManager.Instance.SetMoveSpeed(G.dc.gsd.Adsratiomsg.MoveSpeedAdd);
            CharacterManager.Instance.NunWorkHard();
        }
        else
        {
            GameSceneManager.Instance.SetHunger();
            CharacterManager.Instance.CanteenWorkHard();
        }
    }

    private static void End(ADSTag tag)
    {
        if (tag == ADSTag.Ads_MoveSpeed)
        {
            GameSceneManager.Instance.ResetMoveSpeed();
            CharacterManager.Instance.NunWorkNormal();
        }
        else
        {
            GameSceneManager.Instance.ResetHunger();
            CharacterManager.Instance.CanteenWorkNormal();
        }
    }

    /// <summary>Offers what is in line, as far as there is room and nothing speaks against it.</summary>
    private void MakeRoom()
    {
        int room = (HasVisitor ? 1 : MaxShowAdNumber) - AdsData.Instance.All.Count(timer => timer is { IsOnOffer: true, Offer.IsHelp: true });
        while (room-- > 0 && AdsData.Instance.NextInLine(offer => offer.IsHelp && IsOfUse(offer.AdsType) && !Collides(offer)) is { } next)
            AdsData.Instance.Show(next);
    }

    // A mayor who has nothing left to give has no use for candles.
    private static bool IsOfUse(ADSTag tag) => tag != ADSTag.Ads_Candle || MunicipalManager.Instance.Next is not null;

    private bool Collides(ADSMessage offer) => IsRunning(offer.AdsType) || offer.CollisionList.Any(IsShown);
}
