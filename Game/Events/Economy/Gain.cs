namespace Game;

/// <summary>What something brings now and, in green, after its next level. It is one text, so that large amounts shrink together.</summary>
public sealed class Gain : RichText
{
    public Gain(LevelOffer offer) : this(null, offer.Now, offer.Next, offer.IsForSale) { }

    /// <param name="icon">What it is counted in, where the words do not say so.</param>
    public Gain(Picture? icon, Func<Phrase> now, Func<Phrase> next, Func<bool> hasNext) : base(() => Say(icon, now, next, hasNext()), Styles.Plain)
    {
        Pictures = icon is null ? [Icons.Arrow] : [Icons.Arrow, icon];
        Align = Engine.Align.Left;
        Wraps = true;
    }

    private static Phrase Say(Picture? icon, Func<Phrase> now, Func<Phrase> next, bool hasNext)
    {
        var mark = icon is null ? "" : "<size=28><sprite=1></size>  ";
        if (!hasNext) return $"{mark}{now()}";
        return $"{mark}{now()}\u00a0<sprite=0>\u00a0<color=#6E8F3B>{next()}</color>"; // the two values stay in one line
    }
}
