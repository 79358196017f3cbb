namespace Game;

/// <summary>What stands before a closed room: the condition in words, then a lock that only costs money.</summary>
public sealed class BuildUnlockMask : Sign
{
    private static readonly TextStyle Words = Styles.Badge with { Size = 34, Thickness = 8 }; // to be read from where one sees the whole house

    private readonly int id;
    private bool isCompleteCondition;

    public BuildUnlockMask(int unlockId)
    {
        id = unlockId;
        Children =
        [
            new Text(() => UpgradeManager.Instance.GetUnlockCondition(id), Words)
            {
                Place = Centre(0, 0, 300),
                Align = Align.Centre,
                Wraps = true,
                ShownIf = () => !isCompleteCondition && !IsSilent,
            },
            new Image(Icons.Padlock) { OwnSize = new(70, 70), ShownIf = () => isCompleteCondition },
        ];
    }

    /// <summary>It does not say the condition.</summary>
    public bool IsSilent { get; private set; }

    /// <summary>Looks whether the condition is met. Once it is, it stays so.</summary>
    public void UpdateCondition() => isCompleteCondition |= UpgradeManager.Instance.GetUnlockConditionMet(id);

    public void ShowOrHideText(bool value) => IsSilent = !value;

    protected override void OnStart() => Run(WaitForUnits());

    private async Routine WaitForUnits()
    {
        await Until(() => BuildManager.Instance.init);
        UpdateCondition();
    }
}
