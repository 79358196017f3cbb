namespace Game;

/// <summary>The last stop of every visit: one after the other, visitors receive a gift and go home happy. It costs nothing and earns nothing.</summary>
public sealed partial class GiftReception : BuildSceneBase
{
    private const float FirstGift = 0.5f, FollowSeconds = 0.5f, TurnSeconds = 0.2f, ReachSeconds = 0.3f, HandOverSeconds = 0.06f;

    private Character? sister;

    /// <summary>A gift is being handed over. The others wait.</summary>
    public bool IsTake { get; private set; }

    /// <summary>From here on everybody goes on alone. Those whom another building has turned away come in from the side, one by one.</summary>
    public override void InBuilding(Character character)
    {
        var group = character.GetClistIncludeMyself();
        character.CList.Clear();
        for (int i = 0; i < group.Count; i++)
        {
            var member = group[i];
            member.Clean();
            if (character.GoGiftMax || Theme.Now.Gift is null) Delay(i * FollowSeconds, () => Queue(member));
            else Queue(member);
        }
    }

    protected override void OnStart()
    {
        Unlock();
        CreateNun();
        Run(Serve());
    }

    private void Queue(Character visitor) => queue.EnqueueCanteen(visitor, path => visitor.LineMove(path), Doorstep);

    private void CreateNun()
    {
        sister = CharacterManager.Instance.CreateNun(CharacterType.Nun);
        sister.Stand(nunPoint.Position, nunPoint.Forward);
    }

    private async Routine Serve()
    {
        await Seconds(FirstGift);
        while (true)
        {
            await Until(IsAtHead);
            _ = Run(Serve(queue.GetQueueLast()!.Find<Character>()!));
        }
    }

    private bool IsAtHead() => !IsTake && queue.IsArrive();

    private async Routine Serve(Character visitor)
    {
        IsTake = true;
        try
        {
            await (Theme.Now.Gift is var (motion, thing) ? Give(visitor, motion, thing) : Perform(visitor));
        }
        finally
        {
            sister!.PlayAnimation("Idle");
            IsTake = false;
        }
        await visitor.LineMove(wayOut.GetPath());
        OutBuilding(visitor);
    }

    private async Routine Give(Character visitor, string motion, PropName gift)
    {
        await visitor.TurnTo(-Vector3.UnitZ, TurnSeconds);
        sister!.PlayAnimation(motion);
        visitor.PlayAnimation(motion);
        visitor.IsHappy = true;
        await Seconds(ReachSeconds);
        visitor.cProp.ShowProp(gift);
        await Seconds(HandOverSeconds);
        queue.Dequeue(visitor);
    }
}
