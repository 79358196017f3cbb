namespace Game;

/// <summary>A bed, and the nun who sleeps in it. It is taken from the moment she is sent there until she wakes.</summary>
public sealed class DormitorySeat : Component
{
    private const float GetUpSeconds = 1.2f;

    private readonly Dormitory dormitory;
    private readonly Node goPoint, sleepPoint, sleep;

    public DormitorySeat(Dormitory dormitory, int index)
    {
        this.dormitory = dormitory;
        Children =
        [
            goPoint = new Node("GoPos") { At = new(0, 0, 1.7f) },
            sleepPoint = new Node("SleepPos"),
            sleep = new Node("Sleep")
            {
                Active = false,
                Children = [new Model(Furniture.Covers[index / 2]), new Model(Furniture.SleepMask), new SleepSign { At = new(0, 1.2f, -0.7f) }],
            },
        ];
    }

    /// <summary>Somebody sleeps in it or is on her way.</summary>
    public bool IsUse { get; private set; }

    public void GoSleep(Character character) => Run(Sleep(character));

    private async Routine Sleep(Character nun)
    {
        IsUse = true;
        try
        {
            await nun.NavMove(goPoint.Position);
            LieDown(nun);
            if (nun.M_NunLife is { } life) await life.ShowLifeTween(dormitory.SleepTime);
        }
        finally
        {
            IsUse = sleep.Active = false;
        }
        GetUp(nun);
        await Seconds(GetUpSeconds);
        dormitory.OutBuilding(nun);
    }

    private void LieDown(Character nun)
    {
        nun.isSleep = sleep.Active = true;
        nun.M_NunLife?.LifePos = NunLife.OverBed;
        nun.M_NunLife?.InitLife(nun.StrengthShare);
        nun.NunTakeLantern(false);
        nun.HideEmoji();
        nun.PlayAnimation("SleepDown");
        nun.Stand(sleepPoint.Position, sleepPoint.Forward);
    }

    private void GetUp(Character nun)
    {
        nun.isSleep = false;
        nun.M_NunLife?.LifePos = NunLife.OverHead;
        nun.PhysicalStrength = CharacterManager.GetFullStrength(nun.Type);
        nun.PlayAnimationNow("Strong Gesture");
        nun.ShowEmoji(EmojiType.Flexed, isBrief: false);
        nun.NunTakeLantern(true);
        nun.Stand(goPoint.Position, goPoint.Forward);
    }
}
