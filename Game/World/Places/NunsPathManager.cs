namespace Game;

/// <summary>Knows which building follows on which for every kind of visitor, and takes groups there and out of the world.</summary>
public sealed partial class NunsPathManager : SingleInstance<NunsPathManager>
{
    /// <summary>The way out at the end of a tour.</summary>
    public LinePath? CivilianOutPath { get; init; }

    /// <summary>A way out for each line of the reception.</summary>
    public IReadOnlyList<LinePath> CivilianReceptionOut { get; init; } = [];

    /// <summary>The way out for those whom a full reception turns away.</summary>
    public LinePath? CivilianReceptionMaxOut { get; init; }

    /// <summary>Takes a group from one building to the next; <paramref name="action"/> runs when it arrives.</summary>
    public void GoNextRoom(int nowBuildingId, Character character, Action? action = null) { }
}
