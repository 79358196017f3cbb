namespace Game;

/// <summary>
/// When something is offered: it waits, gets in line until there is room, can be had for a while, and waits again. What it has waited is saved.
/// </summary>
public sealed class AdTimer
{
    private readonly Saved<float> waited;
    private readonly Saved<int> watched;
    private bool isSoon = true; // it has not come yet, or nobody wanted it

    public AdTimer(ADSMessage offer, int world)
    {
        Offer = offer;
        waited = new($"{world}{G.Reward}{offer.AdsType}enableData", 0);
        watched = new($"{offer.AdsType}{(offer.IsHelp ? "_Efficient" : "_SceneInteraction")}_AdsNumber", 0);
        if (waited.Value > UsualWait) waited.Value = 0;
    }

    public ADSMessage Offer { get; }

    /// <summary>The player has come far enough for it.</summary>
    public bool IsUnlocked { get; set; }

    /// <summary>Whether it waits for room on the home screen.</summary>
    public bool IsInLine { get; private set; }

    /// <summary>The second of play at which it got in line.</summary>
    public int InLineSince { get; private set; }

    /// <summary>For how long it can still be had.</summary>
    public float SecondsLeft { get; private set; }

    public bool IsOnOffer => SecondsLeft > 0;

    /// <summary>The player is looking at it: so long it does not go.</summary>
    public bool IsHeld { get; set; }

    private float UsualWait =>
        (ShopManager.Instance.IsNoAds() ? Offer.noAdsResurrectionTime : Offer.ResurrectionTime) + Offer.ResurrectionTimeAdd * watched.Value;

    /// <summary>Counts a second of play.</summary>
    public void Pass()
    {
        if (!IsUnlocked || !Offer.openAds || IsInLine || IsHeld) return;
        if (IsOnOffer)
        {
            if (--SecondsLeft <= 0) isSoon = true;
        }
        else if (++waited.Value >= (isSoon ? Offer.FirstResurrectionTime : UsualWait))
        {
            IsInLine = true;
            InLineSince = GameTimeManager.Instance.allPlayTime;
            (waited.Value, isSoon) = (0, false);
        }
    }

    /// <summary>Offers it to the player, since there is room for it by now.</summary>
    public void Show()
    {
        IsInLine = false;
        SecondsLeft = Offer.ReadingTime;
    }

    /// <summary>The player has watched a film for it.</summary>
    public void Take()
    {
        watched.Value++;
        Withdraw();
    }

    /// <summary>Takes the offer back.</summary>
    public void Withdraw() => (SecondsLeft, IsHeld) = (0, false);

    /// <summary>A new day has begun.</summary>
    public void ForgetFilms() => watched.Value = 0;
}
