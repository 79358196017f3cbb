namespace Game;

// How families come in from the edge of the world, and how they leave when nobody has time for them.
public sealed partial class Reception
{
    private const float FollowSeconds = 0.5f, GuidedFollowSeconds = 0.2f, CallSeconds = 0.3f;
    private const int MostDraws = 100;

    private double lastFamily;
    private int lastpos = -1;

    private static bool IsGuideOver => NoviceGuidance.Instance.Family == GuidedFamily.Fed;

    /// <summary>One more family comes in from the edge of the world. What is returned leads it.</summary>
    public Character CreateOneFamily()
    {
        int next = lastpos;
        for (int draws = 0; draws < MostDraws && next == lastpos; draws++) next = Stage.Random.Next(startPoints.Count);
        return ComeFrom(next, isPlaceChosen: false);
    }

    /// <summary>Lets a family come from a certain point.</summary>
    public Character CreateOneFamily(int way) => ComeFrom(way, isPlaceChosen: true);

    /// <summary>Families that an ad has promised, one close behind the other.</summary>
    public void AdsComeFamily(int count) => Run(Come(count));

    /// <summary>A family stands in a part of the reception and looks for a line there.</summary>
    internal void CivilianInBuilding(Character leader, ReceptionZone zone)
    {
        if (!zone.CanIntoLine()) NunsPathManager.Instance.MaxGetOut(leader);
        else CivilianIntoQueues(leader, zone.IntoSeat());
    }

    private async Routine ReceiveFamilies()
    {
        lastFamily = Stage.Clock.World.Now - CreateTime; // the first one is due at once
        while (true)
        {
            await Until(() => Stage.Clock.World.Now - lastFamily >= CreateTime && NoviceGuidance.Instance.hasNunCreated);
            lastFamily = Stage.Clock.World.Now;
            CreateOneFamily();
        }
    }

    private async Routine Come(int count)
    {
        for (int i = 0; i < count; i++)
        {
            CreateOneFamily();
            await Seconds(CallSeconds);
        }
    }

    private Character ComeFrom(int startPos, bool isPlaceChosen)
    {
        lastpos = startPos;
        var start = startPoints[startPos].Position;
        var leader = CharacterManager.Instance.CreateCivilian(start);
        var zone = receptionZones.MinBy(zone => (zone.NowCivilianQueuesNumber(), zone.TurnOfFamilies))!;
        bool isCold = Theme.Now.IsFreezing;
        var lineUp = lineUpPoints.MinBy(point => Vector3.Distance(point.Position, isPlaceChosen || isCold ? start : zone.Place))!;
        if (isPlaceChosen && !isCold) zone = receptionZones[Math.Min(lineUpPoints.IndexOf(lineUp), receptionZones.Count - 1)];
        Vector3[] detour = isCold ? [] : [turningPoint.Corner(start, turningPoint.Position)];
        Run(WalkIn(leader, [start, .. detour, lineUpPoints[0].Corner(start, lineUp.Position), lineUp.Position], zone));
        return leader;
    }

    private async Routine WalkIn(Character leader, Vector3[] way, ReceptionZone zone)
    {
        await leader.LineMoveWithCList(way, IsGuideOver ? FollowSeconds : GuidedFollowSeconds);
        CivilianInBuilding(leader, zone);
    }

    /// <summary>A family that is there when the world opens stands in its line already.</summary>
    private void CreateFamily()
    {
        if (receptionZones.Where(zone => zone.CanIntoLine()).MinBy(zone => zone.NowCivilianQueuesNumber()) is not { } zone) return;
        var line = zone.IntoSeat();
        CivilianIntoQueues(CharacterManager.Instance.CreateCivilian(zone.Place), line);
        foreach (var place in line.Places) place.user?.Find<Character>()!.Stand(place.seat.Position, -place.seat.Forward);
    }

    private void CivilianIntoQueues(Character leader, CQueue queue)
    {
        var heading = leader.GetLastPos();
        foreach (var member in leader.GetClistIncludeMyself())
        {
            queue.EnqueueReception(member, path => member.LineMove(path), heading);
            member.characterTrigger.StartSnow();
        }
        if (IsGuideOver) leader.StartToAddWaitTime(WaitTimeGo).Then(() => GetOutBuildingToWaitLong(leader));
    }

    // It may stand in another line by now than the one it came to.
    private void GetOutBuildingToWaitLong(Character leader)
    {
        int index = CivilianQueues.FindIndex(queue => queue.Places.Any(place => place.user == leader.Node));
        if (index < 0) return;
        foreach (var member in leader.GetClistIncludeMyself())
        {
            CivilianQueues[index].Dequeue(member);
            member.ShowEmoji(EmojiType.Symbols);
        }
        NunsPathManager.Instance.WaitLongTimeGetOut(leader, index);
    }
}
