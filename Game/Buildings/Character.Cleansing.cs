namespace Game;

public partial class Character
{
    /// <summary>What shows on a visitor who has prayed, eaten and got his gift.</summary>
    internal const int Prayed = 3, Fed = 4, Gifted = 5;

    /// <summary>Shows on a visitor that he has had a service, where one can see it, by its place in the list of such signs.</summary>
    internal void Cleanse(int sign)
    {
        if (Theme.Now.ServicesShow && Type is CharacterType.Civilian or CharacterType.patient or CharacterType.Soldier)
            characterBody.CharPropMeshList[sign].Active = true;
    }

    /// <summary>Makes a visitor one who had put on what the house gives, prayed and eaten before the world opened.</summary>
    internal void HasBeenServed()
    {
        (IsDress, IsFinishEat, IsOnPrayer) = (true, true, false);
        characterTrigger.InitDressReset(hasCross: false);
        Cleanse(Prayed);
        Cleanse(Fed);
    }
}
