using Play;

namespace Bench;

/// <summary>A home world at its fullest: 150 people, half of them in 40 queues that move up, the others on their way, under 60 bars that fill.</summary>
public sealed class FullHouse : Component
{
    private const int People = 150, Bars = 60, Queues = 40;

    private int people;

    protected override void OnCreate() => Node.Add(Garden.Lawn());

    protected override void OnStart()
    {
        for (int i = 0; i < Queues; i++) Run(Serve(Node.Add(new CQueue(places: 4) { At = new(i % 10 * 4 - 18, 0, i / 10 * 8 - 12) })));
        for (; people < People; people++) Node.Add(new Wanderer());
        for (int i = 0; i < Bars; i++) Run(Fill(SceneCanvas.Instance.GetBar(), 4 + i % 7));
    }

    private async Routine Serve(CQueue queue)
    {
        for (int i = 0; i < 2; i++, people++) Join(queue, CharacterManager.Instance.CreateCivilian(queue.Node.Position, 0));
        while (true)
        {
            await Seconds(3 + Stage.Random.NextSingle());
            if (queue.IsArrive() && queue.Dequeue() is { } served) Join(queue, served.Find<Character>()!);
        }
    }

    private async Routine Fill(Bar bar, float seconds)
    {
        bar.Position = new(Stage.Random.NextSingle() * 40 - 20, 2, Stage.Random.NextSingle() * 40 - 20);
        while (true) await bar.SetBar(0, 1, seconds);
    }

    private static void Join(CQueue queue, Character person) => queue.Enqueue(person, path => person.LineMove(path));
}
