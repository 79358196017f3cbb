namespace Game;

public partial class Character
{
    /// <summary>In the dark world each service a visitor has had shows on him, by its place in the list of what he can wear there.</summary>
    internal void Cleanse(int sign)
    {
        if (GameManager.Instance.WorldId == Worlds.Ember && Type is CharacterType.Civilian or CharacterType.patient or CharacterType.Soldier)
            characterBody.CharPropMeshList[sign].Active = true;
    }
}
