namespace Game;

/// <summary>Tired nuns wait here for a bed, sleep until they have all their strength again and go back to work.</summary>
public sealed partial class Dormitory : BuildSceneBase
{
    private const float LookForBeds = 0.1f, ProudSeconds = 15;

    private readonly List<DormitorySeat> dormitorySeats = [];

    /// <summary>Seconds a nun sleeps.</summary>
    public float SleepTime { get; private set; } = 30;

    /// <summary>The first bed that nobody sleeps in or is on the way to.</summary>
    public DormitorySeat? GetSeat() => dormitorySeats.Find(bed => !bed.IsUse);

    /// <summary>How many beds are taken, of how many.</summary>
    public Phrase GetSeatNumber() => $"{dormitorySeats.Count(bed => bed.IsUse)}/{dormitorySeats.Count}";

    /// <summary>A tired nun queues for a bed. While there are none at all she goes back to work.</summary>
    public override void InBuilding(Character character)
    {
        if (!unlock) OutBuilding(character);
        else cQueue.Enqueue(character, path => character.LineMove(path));
    }

    /// <summary>A nun goes back to work. She shows for a while how strong she is again.</summary>
    public override void OutBuilding(Character character)
    {
        NunsPathManager.Instance.NunGoToReception(character);
        Delay(ProudSeconds, () =>
        {
            if (character.Exists()) character.HideEmoji();
        });
    }

    public override void UpdateBuildingTime() => SleepTime = UpgradeManager.Instance.GetUnitTime(BuildUnitId.DormitoryRestoreTime, false, false);

    protected override void OnStart() => Every(LookForBeds, LetIn);

    private void LetIn()
    {
        if (cQueue.IsArrive() && GetSeat() is { } bed) bed.GoSleep(cQueue.Arrive()!.Find<Character>()!);
    }
}
