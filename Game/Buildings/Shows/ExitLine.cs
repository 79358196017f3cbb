namespace Game;

/// <summary>
/// The line in which groups leave after a show. A group that finds no room in it stays where it is; the first one goes on as soon as all of it has come.
/// </summary>
public sealed class ExitLine : Component
{
    private const float GroupsApart = 0.5f;

    private readonly BuildSceneBase building;
    private Wait? leaving;

    /// <summary>From its head one leaves by <paramref name="way"/>.</summary>
    public ExitLine(BuildSceneBase building, CQueue line, LinePath way)
    {
        (this.building, Line, Way) = (building, line, way);
        Children = [line, way];
    }

    public CQueue Line { get; }
    public LinePath Way { get; }

    /// <summary>Everybody has gone.</summary>
    public bool IsEmpty => Line.Null() && leaving is not { IsOver: false };

    private Character[] HeadGroup => [.. Line.GetQueueLast()!.Find<Character>()!.GetClistIncludeMyself().Where(member => member.Exists())];

    /// <summary>Groups leave in this order. When it is somebody's turn he does <paramref name="getUp"/> first.</summary>
    public void Leave(IReadOnlyList<Character> leaders, Func<Character, Routine> getUp) => leaving = Run(Join(leaders, getUp));

    protected override void OnStart() => Run(SeeOff());

    private async Routine Join(IReadOnlyList<Character> leaders, Func<Character, Routine> getUp)
    {
        foreach (var leader in leaders)
        {
            await Until(() => !leader.Exists() || Line.GetSeatIdleNumber() > leader.CList.Count);
            foreach (var (member, rising) in leader.GetClistIncludeMyself().ConvertAll(member => (member, Run(getUp(member)))))
            {
                await Until(() => rising.IsOver); // also when he has vanished meanwhile: the others still want to go home
                if (member.Exists()) Line.EnqueueNavTpos(member, path => member.LineMove(path), Line.GetLastPos().Position);
            }
            await Seconds(GroupsApart);
        }
    }

    private async Routine SeeOff()
    {
        while (true)
        {
            await Until(() => Line.IsArrive() && HeadGroup.All(member => Line.Places.Any(place => place.user == member.Node && place.IsArrvie())));
            var group = HeadGroup;
            foreach (var member in group) Line.Dequeue(member);
            _ = Run(GoOn(group[0]));
        }
    }

    private async Routine GoOn(Character leader)
    {
        await leader.LineMoveWithCList(Way.GetPath());
        building.OutBuilding(leader);
    }
}
