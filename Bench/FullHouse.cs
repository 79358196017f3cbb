using Play;

namespace Bench;

/// <summary>
/// A home world at its fullest: 200 people, some in 60 queues that move up, the others on their way between 15 carriages, under 60 bars that fill.
/// </summary>
public sealed class FullHouse : Component
{
    private const int People = 200, Queues = 60, Carriages = 15, Bars = 60;

    private int people;

    protected override void OnCreate() => Node.Add(Garden.Lawn());

    protected override void OnStart()
    {
        for (int i = 0; i < Queues; i++) Run(Serve(Node.Add(new CQueue(places: 4) { At = new(i % 10 * 4 - 18, 0, i / 10 * 6 - 15) })));
        for (; people < People; people++) Run(Wander(CharacterManager.Instance.CreateCivilian(Anywhere(), 0)));
        for (int i = 0; i < Carriages; i++) Run(Drive(Node.Add(new Car(CarType.Car, new Carriage(), size: new(1.6f, 1.5f, 3)) { At = Anywhere() })));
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

    private async Routine Wander(Character person)
    {
        while (true) await person.NavMove(Anywhere());
    }

    private async Routine Drive(Car carriage)
    {
        while (true) await carriage.Move(Anywhere());
    }

    private async Routine Fill(Bar bar, float seconds)
    {
        bar.Position = Anywhere() + 2 * Vector3.UnitY;
        while (true) await bar.SetBar(0, 1, seconds);
    }

    private Vector3 Anywhere() => new(Stage.Random.NextSingle() * 40 - 20, 0, Stage.Random.NextSingle() * 40 - 20);

    private static void Join(CQueue queue, Character person) => queue.Enqueue(person, path => person.LineMove(path));
}
