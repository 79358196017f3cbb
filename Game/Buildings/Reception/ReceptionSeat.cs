namespace Game;

/// <summary>A desk: families wait before it and nuns behind it. The first of both meet, and the family is written in.</summary>
public sealed class ReceptionSeat : Component
{
    private const float SignHeight = 2.4f;

    private readonly Reception reception;
    private readonly EmptyDeskSign emptySign;
    private Bar? bar;

    public ReceptionSeat(Reception reception, CQueue civilians, CQueue nuns)
    {
        (this.reception, CivilianQueues, NunQueues, emptySign) = (reception, civilians, nuns, new EmptyDeskSign(reception));
        Children = [civilians, nuns, emptySign];
    }

    public CQueue CivilianQueues { get; }
    public CQueue NunQueues { get; }

    /// <summary>Beside the leader of a family, where the nun stops to fetch it.</summary>
    public Vector3 R { get; init; }

    /// <summary>Busy from the first stroke of the pen until the nun has fetched the family.</summary>
    public bool IsWork { get; private set; }

    /// <summary>When the writing in of a family was last begun here.</summary>
    public double LastWork { get; private set; }

    public void JudgeWork()
    {
        emptySign.Watch(isForsaken: !IsWork && CivilianQueues.IsArrive() && NunQueues.Null());
        if (IsWork || !CivilianQueues.IsArrive() || !NunQueues.IsArrive()) return;
        Run(GoWork(NunQueues.GetQueueLast()!.Find<Character>()!, CivilianQueues.GetQueueLast()!.Find<Character>()!));
    }

    protected override void OnStart()
    {
        bar = SceneCanvas.Instance.GetBar();
        emptySign.Position = NunQueues.GetFirstPos().Position + SignHeight * Vector3.UnitY;
        bar.Position = NunQueues.GetFirstPos().Position + G.dc.gd.baseData.BarUpFloat * Vector3.UnitY;
    }

    private async Routine GoWork(Character nun, Character leader)
    {
        IsWork = true;
        LastWork = Stage.Clock.World.Now;
        try
        {
            leader.EndToAddWaitTime();
            await Write(nun);
            if (!leader.Exists()) return; // the next family takes its place
            nun.NunTakeLantern(true);
            nun.CList.AddRange(leader.GetClistIncludeMyself());
            await reception.Fetch(nun, this);
        }
        finally
        {
            IsWork = false;
        }
        reception.LeadOut(nun, this);
    }

    private async Routine Write(Character nun)
    {
        nun.SetAnimationBool("Writing", true);
        nun.cProp.ShowProp(PropName.Pen);
        await bar!.SetBar(0, 1, NoviceGuidance.Instance.Family < GuidedFamily.Praying ? G.dc.gd.baseData.NoviceGuidanceReceptionTime : reception.WorkTime);
        nun.cProp.ResetProp(PropName.Pen);
        nun.SetAnimationBool("Writing", false);
        Tell(new FamilySignedIn());
        BuildSceneBase.Earn(UpgradeManager.Instance.GetBuildIncome(BuildUnitId.ReceptionIncome, CharacterType.Civilian), nun.Position, "ReceptionIncome");
    }
}
