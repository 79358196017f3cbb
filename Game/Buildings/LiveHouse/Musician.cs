namespace Game;

/// <summary>Somebody of the band, with what he plays.</summary>
public sealed class Musician : Component
{
    public Musician(Look look, string motion, Shape? instrument = null)
    {
        Figure = new Figure(Motions.Find(motion)) { Limbs = look.Dress(Outfit.Everyday) };
        Children = [Figure];
        Hang(Bodies.Head, Props.Find(PropName.AngelHeadRing).Shape);
        Hang(Bodies.Trunk, Props.Find(PropName.Wings).Shape);
        if (instrument is not null) Hang(Bodies.Trunk, instrument);
    }

    public Figure Figure { get; }

    private void Hang(int limb, Shape thing) => Figure.Bone(limb).Add(new Model(thing));
}
