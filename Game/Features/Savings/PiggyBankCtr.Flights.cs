namespace Game;

// What falls into a pig flies to its key, as soon as no panel hides that.
public sealed partial class PiggyBankCtr
{
    private const int MostIcons = 10;

    protected override void OnUpdate()
    {
        Show(Pig, "PiggyBankButton", ResourcesType.Diamond, each: 10);
        Show(EventPig, "PiggyBankActivityButton", ResourcesType.ThemedGachaCoin, each: 1);
    }

    /// <param name="each">For so much there is one icon.</param>
    private static void Show(PiggyBank pig, string key, ResourcesType food, int each)
    {
        if (pig.Unseen < 1 || UIWindown.Instance.HaveUI()) return;
        int icons = Math.Clamp((int)pig.Unseen / each, 1, MostIcons);
        pig.Unseen = 0;
        if (GameManager.Instance.mainUI?.GetTag(key) is not HudButton { IsThere: true } button) return;
        UIEffect.Instance.SignUIEndPosition(key, button);
        UIEffect.FlyResCenter(key, food, icons);
    }
}
