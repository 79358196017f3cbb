namespace Game;

/// <summary>How far the pass has come, and a way to have the next level at once.</summary>
public sealed class PassHead : Widget
{
    public PassHead()
    {
        Place = Wide(104);
        Children =
        [
            new ListRow(Icons.BattlePass, () => Texts.PassLevelReached(Pass.UnlockLevel),
                new PriceButton(Price.Of(ResourcesType.Diamond, () => new Currency(Pass.GetSkipCost())) with { Repeats = false }, () => Pass.UseDiamondNext())
                {
                    OwnSize = new(170, 74),
                    Label = Texts.NextPassLevel,
                    ShownIf = () => Pass.IsOpenPass && !Pass.IsMaxLevel,
                })
            {
                Place = Wide(104),
                Progress = (() => (float)Pass.CurEx / Pass.Now.Need, () => $"{Pass.CurEx} / {Pass.Now.Need}"),
            },
        ];
    }

    private static BPMgr Pass => BPMgr.Instance;
}
