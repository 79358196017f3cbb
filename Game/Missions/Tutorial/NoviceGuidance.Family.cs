namespace Game;

/// <summary>How far the first family of a lesson has come. Until it has eaten the house does for it what has to be seen, and quickly.</summary>
public enum GuidedFamily
{
    /// <summary>The family waits for the first nun, and nobody else comes.</summary>
    Expected,
    Received,
    SignedIn,
    Praying,
    AtTable,
    Served,

    /// <summary>The family needs no guide any more, and the house is like any other.</summary>
    Fed,
}

// The lesson hears how the family gets on. Buildings only ask whether they should hurry.
public sealed partial class NoviceGuidance
{
    public GuidedFamily Family { get; set; } = GuidedFamily.Fed;

    /// <summary>The visitor who leads it.</summary>
    public Character? civilian { get; set; }

    /// <summary>Families come by themselves and have their usual size.</summary>
    public bool hasNunCreated => Family > GuidedFamily.Expected;

    /// <summary>Follows a family through a house that is empty otherwise. The lesson says who leads it, and when there is a nun to receive it.</summary>
    public void FollowFamily()
    {
        Family = GuidedFamily.Expected;
        Hear<FamilySignedIn>(_ => Reach(GuidedFamily.SignedIn));
        Hear<PrayerBegun>(_ => Reach(GuidedFamily.Praying));
        Hear<FamilyCameToEat>(_ => Reach(GuidedFamily.AtTable));
        Hear<MealCooked>(_ => Reach(GuidedFamily.Served));
        Hear<MealEaten>(news =>
        {
            if (news.Guest == civilian) Reach(GuidedFamily.Fed);
        });
    }

    private void Reach(GuidedFamily step)
    {
        if (Family == step - 1) Family = step;
        if (Family == GuidedFamily.Fed) guideSpeedMul = 1;
    }
}
