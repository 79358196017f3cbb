namespace Game;

// What people do in one world and not in the others.
public sealed partial record Theme
{
    /// <summary>What everybody who goes home is given, and the motion with which he takes it. Without one he is disguised in a little scene instead.</summary>
    public (string Motion, PropName Thing)? Gift { get; init; } = ("TakeGift", PropName.Gif);

    /// <summary>Clothes, prayer, meal and gift of the house each leave a sign on a visitor: handcuffs, horns, a tail, wings.</summary>
    public bool ServicesShow { get; init; }

    /// <summary>Noble guests get off a ride in the park after one round and look at everything else.</summary>
    public bool GuestsAreCurious { get; init; }

    /// <summary>How many kinds of weapons smiths make.</summary>
    public int Weapons { get; init; } = 4;

    /// <summary>The ways in which doctors operate, and what a nurse does meanwhile.</summary>
    public (int[] Ways, string Nurse) Operation { get; init; } = ([1, 2], "NurseWork_1");

    /// <summary>Who has been cured goes on in his nightshirt.</summary>
    public bool NightshirtsStayOn { get; init; }

    /// <summary>How long somebody who has died lies there before he sinks into the ground.</summary>
    public float VigilSeconds { get; init; }
}
