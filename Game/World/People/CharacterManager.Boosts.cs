namespace Game;

// What ads do to people: they walk faster, and nuns or cooks are inspired for a while.
public sealed partial class CharacterManager
{
    private readonly HashSet<Character> eating = [];

    /// <summary>Nuns work hard.</summary>
    public bool IsHardBuff { get; private set; }

    /// <summary>Cooks work hard, and those who eat are glad of it.</summary>
    public bool IsCanteenBuff { get; private set; }

    /// <summary>Times the walking speed of everybody whom ads hurry.</summary>
    public float WalkSpeedRatio { get; private set; } = 1;

    /// <summary>Makes everybody whom ads hurry faster by that share, again with every call.</summary>
    public void SetWalkSpeedRatio(float value) => WalkSpeedRatio *= 1 + value;

    public void ResetWalkSpeedRatio() => WalkSpeedRatio = 1;

    public void NunWorkHard() => WhenReady(() => IsHardBuff = true);
    public void NunWorkNormal() => Inspire(() => IsHardBuff = false);
    public void CanteenWorkHard() => WhenReady(() => IsCanteenBuff = true);
    public void CanteenWorkNormal() => Inspire(() => IsCanteenBuff = false);

    /// <summary>Somebody begins to eat in the canteen.</summary>
    public void CanteenCivilAddJudgeShowBuff(Character n)
    {
        eating.Add(n);
        n.Inspire(IsInspired(n));
    }

    /// <summary>Forgets a guest of the canteen who has finished.</summary>
    public void RemoveCanteenCivil(Character n)
    {
        eating.Remove(n);
        n.Inspire(false);
    }

    internal bool IsInspired(Character person) => person.Type switch
    {
        CharacterType.Nun or CharacterType.VIPNun => IsHardBuff,
        CharacterType.CanteenCooker => IsCanteenBuff,
        _ => IsCanteenBuff && eating.Contains(person),
    };

    private void Inspire(Action change)
    {
        change();
        foreach (var person in people) person.Inspire(IsInspired(person));
    }

    private void WhenReady(Action change)
    {
        if (BuildManager.Instance.init) Inspire(change);
        else Listen(BuildManager.Instance.initCompletedAction, () => Inspire(change));
    }
}
