namespace Game;

// How a family that has been written in leaves behind its nun.
public sealed partial class Reception
{
    private const float DressSeconds = 2;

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
        foreach (var _ in nun.CList) desk.CivilianQueues.Dequeue();
    }

    internal void LeadOut(Character nun) => Run(Leave(nun));

    private async Routine Leave(Character nun)
    {
        var start = nun.CList[0].Position;
        foreach (var member in nun.CList) _ = member.LineMove(start, EndPos.Position).Then(() => member.NavMove(EndPos2.Position));
        await nun.LineMove(EndPos.Position);
        await nun.NavMove(EndPos2.Position);
        OutBuilding(nun);
    }
}
