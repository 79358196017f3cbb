namespace Game;

// The player calls families by a button, which rests after every call.
public sealed partial class Reception
{
    private const float ReadySeconds = 5;
    private const int Never = 3600;

    private CivilianButton? civilianButton;
    private float readySeconds;

    /// <summary>Seconds since the last call. They are saved, so that a bell that was ready stays so. One that has never been rung is ready.</summary>
    private Saved<int> Rested => field ??= new($"bell_rested_{GameManager.Instance.WorldId}", Never);

    /// <summary>Seconds that the button rests.</summary>
    public float BellRestSeconds { get; private set; } = 45;

    private static bool IsAutomatic => DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.ReceptionAutoNewCivilian) > 0;

    private void RestButton()
    {
        Rested.Value = 0;
        civilianButton?.ShowRest(BellRestSeconds, BellRestSeconds);
    }

    /// <summary>Moves the bell on by a second, and rings it where a director does that.</summary>
    private void WatchButton()
    {
        civilianButton ??= GameManager.Instance.mainUI?.GetTag(CivilianButton.Name) as CivilianButton;
        if (civilianButton is not { IsUnlock: true } button) return;
        if (!button.isTime) button.ShowRest(BellRestSeconds - ++Rested.Value, BellRestSeconds);
        if (button.isTime ? IsAutomatic : Rested.Value >= BellRestSeconds && NoviceGuidance.Instance.hasNunCreated)
        {
            if (IsAutomatic) button.BtnClick(cameramove: false);
            else button.Open();
        }
        if (!button.isTime || button.IsReady || ++readySeconds <= ReadySeconds) return;
        readySeconds = 0;
        button.Remind();
    }
}
