namespace Game;

public partial class Character
{
    /// <summary>What shows on a visitor who has prayed, eaten and got his gift.</summary>
    internal const int Prayed = 3, Fed = 4, Gifted = 5;

    /// <summary>In the dark world each service a visitor has had shows on him, by its place in the list of what he can wear there.</summary>
    internal void Cleanse(int sign)
    {
        if (GameManager.Instance.WorldId == Worlds.Ember && Type is CharacterType.Civilian or CharacterType.patient or CharacterType.Soldier)
            characterBody.CharPropMeshList[sign].Active = true;
    }

    /// <summary>He has put on what the house gives, prayed and eaten before the world opened.</summary>
    internal void HasBeenServed()
    {
        (IsDress, IsOnPrayer) = (true, false);
        characterTrigger.InitDressReset(NeedCross: false);
        Cleanse(Prayed);
        Cleanse(Fed);
    }
}
