namespace Game;

/// <summary>
/// Tells over a desk at which a family waits in vain why nobody comes. One desk speaks for all of them, and a press leads to what helps. Once all of that has
/// been bought it only tells what one waits for.
/// </summary>
public sealed class EmptyDeskSign : Sign
{
    private const float Patience = 3, WayFromBed = 12;
    private const int Many = 3; // many sleep when it is one in three

    private static readonly Lack
        TooFewNuns = new(Icons.ReceptionNumsNumber, Texts.TooFewNuns, BuildUnitId.ReceptionNumsNumber),
        Busy = new(Icons.ReceptionNumsNumber, Texts.NunsAreBusy, BuildUnitId.ReceptionNumsNumber),
        Asleep = new(Icons.SleepingNun, Texts.NunsAreAsleep, BuildUnitId.DormitoryRestoreTime),
        TooFewBeds = new(Icons.DormitoryBedNumber, Texts.TooFewBeds, BuildUnitId.DormitoryBedNumber);

    private readonly Reception reception;
    private readonly Image bubble;
    private Lack lack = TooFewNuns;
    private double emptySince = Stage.Current.Clock.World.Now + WayFromBed; // where everybody is when the world opens

    public EmptyDeskSign(Reception reception)
    {
        this.reception = reception;
        (Active, Scale) = (false, 0.016f);
        Children =
        [
            bubble = new Image(Skins.Bubble)
            {
                OwnSize = new(190, 136),
                Clicked = () => GameManager.Instance.OpenUpgradeUIByTask(lack.Remedy),
                Children =
                [
                    new Image(null) { Place = Top(12, 76, 76), Look = () => lack.Icon, IsGhost = true },
                    new Text(() => lack.Words(), Styles.Plain) { Place = Bottom(14, 166, 34), Align = Align.Centre, IsGhost = true },
                ],
            },
        ];
    }

    /// <summary>To be told now and then whether somebody waits and nobody comes.</summary>
    public void Watch(bool isForsaken)
    {
        double now = Stage.Clock.World.Now;
        if (!isForsaken) emptySince = Math.Max(emptySince, now);
        Active = now - emptySince > Patience && (reception.Speaker is not { Active: true } speaker || speaker == this);
        if (!Active) return;
        (reception.Speaker, lack) = (this, FindLack());
        bubble.IsGhost = !lack.HasRemedy;
    }

    // Some always sleep. That is the reason only when they are many.
    private static Lack FindLack()
    {
        var nuns = CharacterManager.Instance.nun.Where(sister => sister.Type == CharacterType.Nun).ToArray();
        if (nuns.Count(sister => sister.PhysicalStrength <= 0) * Many < nuns.Length) return TooFewNuns.HasRemedy ? TooFewNuns : Busy;
        return TooFewBeds.HasRemedy && BuildManager.Instance.GetBuild(BuildUnitId.Dormitory) is Dormitory dormitory && dormitory.GetSeat() is null
            ? TooFewBeds : Asleep;
    }

    /// <summary>What is missing, how that is told, and the unit that brings more of it.</summary>
    private sealed record Lack(Icon Icon, Func<Phrase> Words, int Remedy)
    {
        public bool HasRemedy => GameManager.Economy.CanRise(Remedy);
    }
}
