namespace Game;

// How a family that has been written in leaves behind its nun.
public sealed partial class Reception
{
    private const float DressSeconds = 2, PassSeconds = 0.45f;

    // Groups go down the aisle one behind the other, not through one another.
    private readonly Junction[] aisles = [new(), new()];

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
        int side = IsLeft(desk) ? 0 : 1;
        await Seconds(aisles[side].Book(Vector3.Distance(nun.Position, waysOut[side].GetFirstPoint().Position) / nun.Speed,
            (nun.CList.Count + 1) * PassSeconds));
        foreach (var _ in nun.CList) desk.CivilianQueues.Dequeue();
    }

    internal void LeadOut(Character nun, ReceptionSeat desk) => Run(Leave(nun, waysOut[IsLeft(desk) ? 0 : 1].GetPath()));

    private bool IsLeft(ReceptionSeat desk) => zones[0].Desks.Contains(desk);

    private async Routine Leave(Character nun, Vector3[] aisle)
    {
        var start = nun.CList[0].Position;
        foreach (var member in nun.CList) _ = member.LineMove([start, .. aisle]).Then(() => member.NavMove(outPoint.Position));
        await nun.LineMove(aisle);
        await nun.NavMove(outPoint.Position);
        OutBuilding(nun);
    }
}
