using Engine;
using Game;

namespace Tests;

/// <summary>A building that serves one group after the other, for as long as it takes, and sends it on.</summary>
internal sealed class Kiosk : BuildSceneBase
{
    private readonly CQueue queue;
    private bool isBusy;

    public Kiosk(int unitId, int places = 8) : base(unitId)
    {
        Entrance = new Entrance { Point = new(0, 0, -9) };
        Children = [queue = new CQueue(places)];
    }

    public float WorkTime { get; init; } = 3;

    public int Served { get; private set; }

    /// <summary>Families that are there when the world opens.</summary>
    public int Placed { get; private set; }

    public override void InitCreateFamily(int number) => Placed += number;

    public override void InBuilding(Character character)
    {
        foreach (var member in character.GetClistIncludeMyself())
        {
            member.Clean();
            queue.Enqueue(member, path => member.LineMove(path));
        }
    }

    protected override void OnStart() => Every(0.1f, () =>
    {
        if (!isBusy && queue.IsArrive()) Run(Serve(queue.GetQueueLast()!.Find<Character>()!));
    });

    private async Routine Serve(Character leader)
    {
        isBusy = true;
        await Seconds(WorkTime);
        foreach (var _ in leader.GetClistIncludeMyself()) queue.Dequeue();
        Served++;
        OutBuilding(leader);
        isBusy = false;
    }
}
