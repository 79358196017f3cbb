namespace Game;

/// <summary>What the rest of the game has to know of the gift shop.</summary>
public sealed class GiftReceptionFacts() : BuildingFacts(BuildUnitId.GiftReception, nameof(Icons.GiftReception))
{
    public override (CharacterType, int)[] Tours => [(CharacterType.Civilian, 9), (CharacterType.patient, 9)];

    /// <summary>One only passes it on the way home.</summary>
    public override int Crowd => 0;
}
