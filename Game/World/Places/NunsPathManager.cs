namespace Game;

/// <summary>Takes groups from one building of their tour to the next, and out of the world at its end.</summary>
public sealed partial class NunsPathManager : SingleInstance<NunsPathManager>
{
    /// <summary>The way out at the end of a tour.</summary>
    public LinePath CivilianOutPath { get; init => field = Hold(value); } = new();

    /// <summary>A way out for each line of the reception.</summary>
    public IReadOnlyList<LinePath> CivilianReceptionOut { get; init => field = [.. value.Select(Hold)]; } = [];

    /// <summary>The way out for those whom a full reception turns away.</summary>
    public LinePath CivilianReceptionMaxOut { get; init => field = Hold(value); } = new();

    /// <summary>
    /// Sends a group on from a building. What is returned is over when it has arrived at the next one, just before that takes it in.
    /// </summary>
    public Wait GoNextRoom(int nowBuildingId, Character character)
    {
        var arrival = new Wait(this);
        Run(Go(nowBuildingId, character, arrival));
        return arrival;
    }

    /// <summary>A tired nun goes to bed.</summary>
    public Wait NunGoToDormitory(Character character)
    {
        character.ShowEmoji(EmojiGroupType.Sleepy, isBrief: false);
        return Run(Enter(BuildUnitId.Dormitory, character, building => building.InBuilding(character)));
    }

    /// <summary>A nun goes back to work, each kind to its own building.</summary>
    public Wait NunGoToReception(Character character)
    {
        int id = character.Type == CharacterType.VIPNun ? BuildUnitId.VIPDormitory : BuildUnitId.Reception;
        return Run(Enter(id, character, building => (building as INunWork)?.NunIntoBuilding(character)));
    }

    /// <summary>A family has waited too long at line <paramref name="index"/> of the reception.</summary>
    public Wait WaitLongTimeGetOut(Character character, int index) => Run(GetOut(character, CivilianReceptionOut[index]));

    /// <summary>A family was turned away.</summary>
    public Wait MaxGetOut(Character character) => Run(GetOut(character, CivilianReceptionMaxOut));

    private async Routine Go(int from, Character character, Wait arrival)
    {
        try
        {
            if (FindNext(from, character) is not { } next)
            {
                if (LeavesAtTheEnd(character)) await Leave(character);
                return;
            }
            // A nun from the church is handed over where she stands: the canteen has let her in already.
            if (from != BuildUnitId.Churches || character.Type != CharacterType.Nun) await character.NavMoveWithCList(next.GetEntrance(character));
            arrival.Complete();
            next.InBuilding(character);
        }
        finally
        {
            arrival.Stop(); // somebody who leaves for good or vanishes on the way will never arrive
        }
    }

    private async Routine Enter(int id, Character character, Action<BuildSceneBase> arrive)
    {
        character.Clean();
        if (BuildManager.Instance.GetBuild(id) is not { } building) return;
        await character.NavMove(building.GetEntrance(character));
        arrive(building);
    }

    private async Routine Leave(Character character)
    {
        await character.NavMoveWithCList(CivilianOutPath.GetFirstPoint().Position);
        await character.LineMoveWithCList(CivilianOutPath.GetPath());
        character.DisPlayCharacter();
    }

    // Out of the line sideways first, until the way out lies straight ahead.
    private static async Routine GetOut(Character character, LinePath path)
    {
        character.Clean();
        var (start, first) = (character.Position, path.GetFirstPoint());
        await character.LineMoveWithCList([start, first.Corner(first.Position, start), .. path.GetPath()]);
        character.DisPlayCharacter();
    }

    private LinePath Hold(LinePath path) => Node.Add(path);
}
