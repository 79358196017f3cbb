namespace Game;

// The line from which the canteen takes families. A family that finds no room in it stays on its pew.
public sealed partial class Churches
{
    // So many places stay free between the two buildings.
    private const int Spare = 3;
    private const float HungryFor = 2, HungryAfter = 6, HungryAgain = 8;

    /// <summary>Nuns on their way from a pew to the line.</summary>
    private readonly List<Character> leaving = [];

    /// <summary>Families that have prayed and wait for room, the oldest first.</summary>
    private readonly List<(Character Nun, Wait Turn)> waitingToLeave = [];

    private int outQueueRoom;

    /// <summary>The canteen has room for the family at the head of the line.</summary>
    public void CanteenIsOK() => OutBuilding(Leave(outQueue));

    public override void OutBuilding(Character character)
    {
        if (character.Type == CharacterType.Nun) Canteen.Here?.GoList.Add(character.CList[0]);
        base.OutBuilding(character);
    }

    /// <summary>A family has prayed. What is returned is over when it may leave its pew.</summary>
    internal Wait AwaitWayOut(Character nun)
    {
        var turn = new Wait(this);
        if (HasRoom(nun)) SendOut(nun, turn);
        else
        {
            nun.StarRepeatShowEmoji(EmojiGroupType.Knife, HungryFor, HungryAfter, HungryAgain, withLeader: false);
            waitingToLeave.Add((nun, turn));
        }
        return turn;
    }

    /// <summary>A nun has walked her way out. Her family is still in the door and goes on behind her.</summary>
    internal void IntoTheOutQueue(Character nun)
    {
        var end = outQueue.GetLastPos().Position;
        foreach (var member in nun.CList) member.LineMove(end);
        nun.LineMove(end).Then(() =>
        {
            leaving.Remove(nun);
            Queue(nun, outQueue);
        });
    }

    private bool HasRoom(Character nun)
    {
        int free = outQueueRoom + Math.Min(0, (Canteen.Here?.CivilianQueues.GetSeatIdleNumber() ?? 0) - Spare); // a longer line would stand in the door
        int walking = leaving.Sum(other => other.CList.Count + 1);
        return free >= outQueue.GetSeatUseNumber() + nun.CList.Count + 1 + walking;
    }

    private void SendOut(Character nun, Wait turn)
    {
        leaving.Add(nun);
        turn.Complete();
    }

    /// <summary>Nobody overtakes the family that has waited longest.</summary>
    private void LetWaitingOut()
    {
        while (waitingToLeave is [var (nun, turn), ..] && HasRoom(nun))
        {
            waitingToLeave.RemoveAt(0);
            nun.StopRepeatShowEmoji();
            SendOut(nun, turn);
        }
    }

    private void CivilianQueuesIsArrive()
    {
        if (outQueue.IsArrive()) Canteen.Here?.FullIntoWaitList(outQueue.GetQueueLast()!.Find<Character>()!, BuildingType.Churches);
    }
}
