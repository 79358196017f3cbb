namespace Game;

/// <summary>
/// Where every family enters the world. It queues at a desk, is written in, pays, and goes on behind the nun who wrote.
/// The nuns of the world begin here too.
/// </summary>
public sealed partial class Reception : BuildSceneBase, INunHome, INunWork, ITiredNuns
{
    private const float DeskSeconds = 0.3f, NunSeconds = 1;

    private readonly List<ReceptionZone> receptionZones = [];

    /// <summary>Seconds between two families that come by themselves.</summary>
    public float CreateTime { get; private set; } = 10;

    /// <summary>Seconds that it takes to write a family in.</summary>
    public float WorkTime { get; private set; } = 5;

    /// <summary>Seconds that a family waits for its turn.</summary>
    public float WaitTimeGo { get; private set; }

    /// <summary>The desk that tells why nobody comes.</summary>
    internal EmptyDeskSign? Speaker { get; set; }

    /// <summary>The doors are open. Nothing happens before.</summary>
    public bool IsInit { get; private set; }

    /// <summary>Opens the doors, with families at the desks already.</summary>
    public override void InitCreateFamily(int number)
    {
        if (IsInit) return;
        IsInit = true;
        Hear<FamilyCalled>(_ => RestButton());
        InitNunNumber += MaxNunNumber; // not equally strong, or all of them would go to bed at once
        for (int i = 0; i < number; i++) CreateFamily();
        Run(ReceiveFamilies());
        Every(DeskSeconds, ServeDesks);
        Every(NunSeconds, () =>
        {
            HireNun();
            ShowHiddenNuns();
            WatchButton();
        });
    }

    private void ServeDesks()
    {
        foreach (var zone in receptionZones)
            foreach (var desk in zone.Desks) desk.JudgeWork();
        foreach (var zone in receptionZones) zone.ReceptionUpdate();
    }
}
