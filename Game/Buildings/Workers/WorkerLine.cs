namespace Game;

/// <summary>Workers who stand in line with what they bring, or for what they fetch. The first in line is served first.</summary>
public sealed class WorkerLine : Component
{
    private readonly List<FarmerState> workers = [];
    private readonly CQueue queue;

    public WorkerLine(CQueue queue) => Children = [this.queue = queue];

    /// <summary>The first one, once he stands at the head.</summary>
    public FarmerState? First => queue.IsArrive() && workers is [var first, ..] ? first : null;

    public bool IsEmpty => workers.Count == 0;

    public FarmerState? Find(CharacterType type) => workers.Find(worker => worker.character.Type == type);

    /// <summary>Somebody comes and joins the line.</summary>
    public async Routine Join(FarmerState worker)
    {
        worker.character.Clean();
        await worker.character.NavMove(queue.GetLastPos().Position);
        queue.Enqueue(worker.character, path => worker.character.LineMove(path));
        workers.Add(worker);
    }

    public void Leave(FarmerState worker)
    {
        queue.Dequeue(worker.character);
        workers.Remove(worker);
    }
}
