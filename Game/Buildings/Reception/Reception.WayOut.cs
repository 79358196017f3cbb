namespace Game;

// How a family that has been written in leaves behind its nun.
public sealed partial class Reception
{
    private const float DressSeconds = 2, PassSeconds = 0.45f;

    // When the way out of each part is free again.
    private readonly double[] freeFrom = new double[2];

    /// <summary>The family puts on what the house gives, and the nun comes round her desk to fetch it.</summary>
    internal async Routine Fetch(Character nun, ReceptionSeat desk)
    {
        var leader = nun.CList[0];
        leader.FollowCharacter = nun;
        CivilianQueues[0].NeedEmoji |= desk.CivilianQueues == CivilianQueues[0]; // the first lesson has kept them patient
        foreach (var member in nun.CList)
        {
            member.IsDress = member.isLead = true;
            member.PlayAnimation("Cloth");
            member.cProp.ShowProp(PropName.Cloth);
        }
        await Seconds(DressSeconds);
        desk.NunQueues.Arrive();
        await nun.NavMove(leader.Position + desk.R);
        await WaitForAisle(nun, IsLeft(desk) ? 0 : 1);
        foreach (var _ in nun.CList) desk.CivilianQueues.Dequeue();
    }

    internal void LeadOut(Character nun, ReceptionSeat desk) => Run(Leave(nun, WaysOut[IsLeft(desk) ? 0 : 1].GetPath()));

    private bool IsLeft(ReceptionSeat desk) => zones[0].Desks.Contains(desk);

    /// <summary>Groups go down the aisle one behind the other, not through one another.</summary>
    private async Routine WaitForAisle(Character nun, int side)
    {
        double there = Stage.Clock.World.Now + Vector3.Distance(nun.Position, WaysOut[side].GetFirstPoint().Position) / nun.Speed;
        double wait = Math.Max(0, freeFrom[side] - there);
        freeFrom[side] = there + wait + (nun.CList.Count + 1) * PassSeconds;
        if (wait > 0) await Seconds((float)wait);
    }

    private async Routine Leave(Character nun, Vector3[] aisle)
    {
        var start = nun.CList[0].Position;
        foreach (var member in nun.CList) _ = member.LineMove([start, .. aisle]).Then(() => member.NavMove(EndPos2.Position));
        await nun.LineMove(aisle);
        await nun.NavMove(EndPos2.Position);
        OutBuilding(nun);
    }
}
