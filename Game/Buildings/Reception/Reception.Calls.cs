namespace Game;

// The player calls families by a button, which rests after every call.
public sealed partial class Reception
{
    private const float ReadySeconds = 5;

    private CivilianButton? civilianButton;
    private float curtime, readytime;

    /// <summary>Seconds that the button rests.</summary>
    public float cuttime { get; private set; } = 45;

    private static bool IsAutomatic => DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.ReceptionAutoNewCivilian) > 0;

    /// <summary>Once a second.</summary>
    private void WatchButton()
    {
        civilianButton ??= GameManager.Instance.mainUI?.GetTag(CivilianButton.Name) as CivilianButton;
        if (civilianButton is not { IsUnlock: true } button) return;
        if (!button.isTime) button.ShowRest(cuttime - ++curtime, cuttime);
        if (button.isTime ? IsAutomatic : curtime >= cuttime && (IsGuideOver || NoviceGuidance.Instance.hasNunCreated))
        {
            curtime = 0;
            if (IsAutomatic) button.BtnClick(cameramove: false);
            else button.Open();
        }
        if (!button.isTime || button.IsReady || ++readytime <= ReadySeconds) return;
        readytime = 0;
        button.Remind();
    }
}
