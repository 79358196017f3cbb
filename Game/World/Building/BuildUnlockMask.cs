namespace Game;

/// <summary>What stands before a closed room: the level at which it opens, then a lock that only costs money.</summary>
public sealed class BuildUnlockMask : Sign
{
    private readonly int id;
    private bool isCompleteCondition;

    public BuildUnlockMask(int unlockId)
    {
        id = unlockId;
        Children =
        [
            new Image(Skins.Sand)
            {
                OwnSize = new(182, 80),
                ShownIf = () => !isCompleteCondition && !IsSilent,
                Meaning = () => UpgradeManager.Instance.GetUnlockCondition(id),
                Clicked = () => GameManager.Instance.OpenUpgradeUIByTask(BuildUnitId.GetBuildingId(id)),
                Children =
                [
                    new Image(Icons.ShutPadlock) { Place = Left(10, 54, 54), IsGhost = true },
                    new Text(() => Texts.Level(UpgradeManager.Instance.UnitDic[id].Table.UnitShowNeedValue), Styles.BigHeading)
                    {
                        Place = Fill(68, 0, 12, 4),
                        Align = Align.Centre,
                        IsGhost = true,
                    },
                ],
            },
            new Image(Icons.Padlock) { OwnSize = new(70, 70), ShownIf = () => isCompleteCondition },
        ];
    }

    /// <summary>Whether it keeps the condition to itself.</summary>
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
