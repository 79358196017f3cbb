namespace Game;

/// <summary>How something in the shop is paid for.</summary>
public abstract class Payment
{
    /// <summary>What its button shows.</summary>
    public abstract Price Price { get; }

    /// <summary>How often it can be had now without giving anything away. Red dots count it.</summary>
    public virtual int Waiting => 0;

    /// <summary>How often it can still be bought today, where that is limited.</summary>
    public virtual int? LeftToday => null;

    /// <summary>Seconds until it can be had again.</summary>
    public virtual float SecondsLeft => 0;

    /// <summary>Seconds until it can be had once more than now, where it comes back by itself.</summary>
    public virtual float SecondsToNext => 0;

    public static Payment For(ProductBaseData row) => row switch
    {
        { isLocalization: true } => new StorePayment(row),
        AdProduct film => new FilmPayment(new Refill(row.productId, film.adCount, film.adRefresh)),
        EvenSceneProduct gift => new FreePayment(new Refill(row.productId, gift.freeCount, gift.refresh)),
        _ => new DiamondPayment(row),
    };

    /// <summary>Lets the player pay, and hands over what he has paid for.</summary>
    public abstract void Take(ProductBase product);

    /// <summary>Time has passed, a second or a whole night.</summary>
    public virtual void Pass(float seconds) { }

    public virtual void BeginDay() { }
}
