namespace Game;

/// <summary>Escape leaves whatever is open.</summary>
public sealed class BackKey : Component
{
    private bool wasBack;

    protected override void OnUpdate()
    {
        bool isBack = Stage.Input.Holds(Key.Escape) || Stage.Input.Holds(Key.Left);
        if (isBack && !wasBack && CanGoBack()) UIWindown.Instance.HideCurUI();
        wasBack = isBack;
    }

    // Not below a loading screen, nor in the middle of a lesson or of a word that is being typed.
    private bool CanGoBack() =>
        LoadingManager.isLoadingFinish && Stage.Screen.Focus is null && NoviceGuidance.Instance is { isFinishGuide: true, isNoviceGuide: false };
}
