namespace Game;

public static partial class Workbench
{
    private const int Megabyte = 1 << 20;

    private static Drawer Measured => new("Keep in sight",
        [.. Measures.Select(reading => new Command($"Show {reading.Name}", $"Hide {reading.Name}", () => reading.IsOn, isOn => reading.IsOn = isOn))]);

    private static Drawer Signs => new("Signs in the world",
    [
        new("Always show strength", "Show strength as usual", static () => GM.isShowNunsPhysicalBar, static isOn =>
        {
            GM.isShowNunsPhysicalBar = isOn;
            foreach (var strength in Strengths.Where(strength => isOn || strength.LifePos != NunLife.OverBed))
                strength.Active = isOn && !GM.isHideNunsPhysicalBar;
        }),
        new("Never show strength", "Show strength again", static () => GM.isHideNunsPhysicalBar, static isOn =>
        {
            GM.isHideNunsPhysicalBar = isOn;
            foreach (var strength in Strengths) strength.Active &= !isOn;
        }),
        new("Show flying money", "Hide flying money", static () => GM.isShowMoneyRes, static isOn =>
        {
            GM.isShowMoneyRes = isOn;
            SceneCanvas.Instance.ShowOrHide("MoneyText", isOn);
        }),
        Group("moods", "Emoji"), Group("bars", "Bar"),
        new("Show arrows", "Hide arrows", static () => UpgradeTipsMgr.Instance.Active, static isOn => UpgradeTipsMgr.Instance.Active = isOn),
        new("Show hands and tips", "Hide hands and tips", static () => ObjectsShowOrHide.Instance.Active, static isOn =>
        {
            ObjectsShowOrHide.Instance.Active = isOn;
            if (Canteen.Here is { } canteen) canteen.MoneyModel.Node.Parent!.Active = isOn;
        }),
        new("Show conditions", "Hide conditions", static () => Masks.Any(static mask => !mask.IsSilent), static isOn =>
        {
            foreach (var mask in Masks) mask.ShowOrHideText(isOn);
        }) { IsPossible = static () => Masks.Any() },
        new("Keep panels away", "Let panels come", static () => GM.KeepsPanelsAway, static isOn =>
        {
            GM.KeepsPanelsAway = isOn;
            if (isOn) UIWindown.Instance.HideAllUI();
        }),
        new("Slide the home screen out", static () => GameManager.Instance.mainUI?.AllPanelShow(false)),
        new("Slide the home screen in", static () => GameManager.Instance.mainUI?.AllPanelShow(true)),
    ]);

    private static Drawer Scenery => new("What stands and walks",
        new("Hide people and carriages", "Show people and carriages", static () => Crowd is { IsHidden: true }, static isHidden => Crowd?.IsHidden = isHidden),
        new("Hide buildings by a tap", "Buildings answer taps again", static () => GM.showOrHideModelMode, static isOn =>
        {
            GM.showOrHideModelMode = isOn;
            var light = Stage.Current.Drawables.Light;
            light.Backdrop = light.Haze = 0x00FF00; // to cut them out of pictures
        }),
        new("Let it snow", "Stop the snow", static () => Snow is { Active: true },
            static isOn => Snow?.Active = isOn) { IsPossible = static () => Snow is not null },
        new("Show the frost", "Hide the frost", static () => Frost is { Active: true },
            static isOn => Frost?.Active = isOn) { IsPossible = static () => Frost is not null });

    private static HiddenCrowd? Crowd => Stage.Current.Scene?.Find<HiddenCrowd>();
    private static IEnumerable<NunLife> Strengths => Stage.Current.Scene?.FindAll<NunLife>() ?? [];
    private static IEnumerable<BuildUnlockMask> Masks => Stage.Current.Scene?.FindAll<BuildUnlockMask>() ?? [];
    private static Snowfall? Snow => Stage.Current.Scene?.Find<Snowfall>();
    private static FrostFrame? Frost => Stage.Current.Scene?.Find<FrostFrame>();

    /// <summary>Takes a building out of the picture, or puts it back. People walk on in it.</summary>
    public static void HideOrShow(Node? touched)
    {
        while (touched is not null && touched.Components.OfType<BuildSceneBase>().FirstOrDefault() is null) touched = touched.Parent;
        if (touched is null) return;
        var things = touched.FindAll<Visible>().ToArray();
        bool isHidden = things.Length > 0 && things[0].Opacity == 0;
        foreach (var thing in things) thing.Opacity = isHidden ? 1 : 0;
    }

    private static Command Group(string name, string group) => new($"Show {name}", $"Hide {name}",
        () => SceneCanvas.Instance.Node.Child(group) is { Active: true }, isOn => SceneCanvas.Instance.ShowOrHide(group, isOn));
}
