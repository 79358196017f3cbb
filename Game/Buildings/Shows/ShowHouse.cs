namespace Game;

/// <summary>
/// A building that has one show after the other. Visitors who come before a show begins are let in, see all of it, pay at its end and leave in order.
/// Everybody else waits at the door.
/// </summary>
public abstract partial class ShowHouse(int unitId, int time) : BuildSceneBase(unitId)
{
    private const float WaitTime = 10, AdmitEvery = 0.4f, Near = 9, NunsApart = 0.8f, RowApart = 0.7f, EarShot = 15, MusicGoesOn = 40;
    private const int MostNuns = 4; // of two pairs who see the show and two who are leaving

    private Bar bar = null!;
    private double musicEnds;

    // Nuns whose guests are inside, each at her own place.
    private readonly List<Character?> aside = [];

    public LiveHouseType liveHouseType { get; private set; }

    /// <summary>Seconds that a show lasts.</summary>
    public float ShowTime { get; private set; } = 20;

    /// <summary>How much of the show is over, from 0 to 1.</summary>
    public float Progress => liveHouseType == LiveHouseType.Run ? bar.GetFillAmount() : 0;

    /// <summary>What is played in a show.</summary>
    public abstract Clip Song { get; }

    /// <summary>The player is near enough to listen. From one show to the next the music goes on, or it would change all the time.</summary>
    public bool IsHeard => (liveHouseType == LiveHouseType.Run || Stage.Clock.World.Now < musicEnds) && CameraManager.Instance.GetCameraSize() <= EarShot
        && Vector3.Distance(CameraManager.Instance.Position, Position) <= EarShot;

    protected abstract CQueue CivilianQueues { get; }
    protected abstract CQueue VIPQueues { get; }

    /// <summary>Where families turn off the street to join their line.</summary>
    protected abstract Node BeforeLine { get; }

    /// <summary>Where one sees how far the show is.</summary>
    protected abstract Node BarPos { get; }

    /// <summary>Where nuns wait for their guests, beside each other. They look to the left of it.</summary>
    protected abstract Node WaitPos { get; }

    /// <summary>The places of the nuns have to be free: people who are sent into furniture all stop at the same point beside it.</summary>
    protected LayoutNeed RoomForNuns => new OpenGround(Enumerable.Range(0, MostNuns).Select(NunPlace), reach: 0.3f);

    /// <summary>Somebody has been let in.</summary>
    protected abstract bool HasVisitors { get; }

    /// <summary>Places of a line in rows before the house, <paramref name="apart"/> to the right of each other.</summary>
    protected static IEnumerable<Node> ToAndFro(int places, int perRow, Vector3 head, float apart) => Enumerable.Range(0, places).Select(i =>
        new Node { At = head + new Vector3(apart * (i / perRow % 2 == 0 ? i % perRow : perRow - 1 - i % perRow), 0, -RowApart * (i / perRow)), Yaw = 90 });

    /// <summary>The next family in line finds no place.</summary>
    protected bool IsFull => Next(CivilianQueues) is { } leader && !CanGoOn(leader);

    public override void InBuilding(Character character)
    {
        var line = character.Type == CharacterType.VIPNun ? VIPQueues : CivilianQueues;
        if (line.GetSeatIdleNumber() <= character.CList.Count)
        {
            TurnAway(character);
            return;
        }
        foreach (var member in character.GetClistIncludeMyself())
        {
            member.Clean();
            if (line == VIPQueues) line.Enqueue(member, path => member.LineMove(path));
            else line.Enqueue(member, path => member.LineMove(path), BeforeLine.Position);
        }
    }

    public override void OutBuilding(Character character)
    {
        if (aside.IndexOf(character) is >= 0 and var place) aside[place] = null;
        base.OutBuilding(character);
    }

    public override void UpdateBuildingTime() => ShowTime = UpgradeManager.Instance.GetUnitTime(time, false, false);

    protected override void OnStart()
    {
        Listen(GameManager.InitFinishAction, UpdateBuildingTime);
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = BarPos.Position;
        Every(AdmitEvery, Admit);
        Run(PlayShows());
    }

    /// <summary>The line at the door is full.</summary>
    protected virtual void TurnAway(Character leader) => OutBuilding(leader);

    protected abstract bool CanGoOn(Character leader);

    /// <summary>A group is let in.</summary>
    protected abstract void IntoSeat(Character leader);

    /// <summary>Told that the first visitors of a show have come.</summary>
    protected virtual void PrepareShow() { }

    protected virtual void StartShow() { }

    /// <summary>Everybody pays.</summary>
    protected abstract void EndShow();

    /// <summary>Over when the next show can be prepared.</summary>
    protected abstract Wait TidyUp();

    /// <summary>A nun stands aside while her guests enjoy themselves.</summary>
    protected void StandAside(Character nun)
    {
        nun.Clean();
        nun.NavMove(NextNunPlace(nun)).Then(() => nun.Node.Face(-WaitPos.Right));
    }

    private Vector3 NextNunPlace(Character nun)
    {
        int place = aside.FindIndex(other => !other.Exists());
        if (place < 0)
        {
            place = aside.Count;
            aside.Add(nun);
        }
        aside[place] = nun;
        return NunPlace(place);
    }

    private Vector3 NunPlace(int place) => WaitPos.Position + NunsApart * place * WaitPos.Forward;

    private async Routine PlayShows()
    {
        while (true)
        {
            liveHouseType = LiveHouseType.WaitToPlay;
            await Until(() => CivilianQueues.IsArrive() || VIPQueues.IsArrive() || HasVisitors);
            liveHouseType = LiveHouseType.WaitOrMax;
            PrepareShow();
            await Seconds(WaitTime);
            liveHouseType = LiveHouseType.Run;
            StartShow();
            await bar.SetBar(0, 1, ShowTime);
            liveHouseType = LiveHouseType.End;
            musicEnds = Stage.Clock.World.Now + MusicGoesOn;
            EndShow();
            await TidyUp();
        }
    }

    private void Admit()
    {
        if (liveHouseType is LiveHouseType.Run or LiveHouseType.End) return;
        LetIn(CivilianQueues);
        LetIn(VIPQueues);
    }

    private void LetIn(CQueue line)
    {
        if (Next(line) is not { } leader || !CanGoOn(leader)) return;
        // A family that is nearer goes in without walking up to the head of the line.
        if (Vector3.Distance(leader.Position, line.GetFirstPos().Position) > Near) return;
        foreach (var member in leader.GetClistIncludeMyself()) line.Dequeue(member);
        IntoSeat(leader);
    }

    private static Character? Next(CQueue line) => line.GetQueueLast()?.Find<Character>();
}
