namespace Game;

/// <summary>Escape leaves whatever is open, and so does the left arrow. Without an open panel that one moves the view.</summary>
public sealed class BackKey : Component
{
    protected override void OnUpdate()
    {
        if ((Stage.Input.Pressed(Key.Escape) || (Stage.Input.Pressed(Key.Left) && UIWindown.Instance.HaveUI())) && CanGoBack()) UIWindown.Instance.HideCurUI();
    }

    // Not below a loading screen or a film, nor while a lesson has something to say or to show.
    private bool CanGoBack() => Stage.Clock.Speed > 0 && !WorkbenchKey.IsOpen && !LoadingManager.Instance.IsCovering
        && NoviceGuidance.Instance is { isFinishGuide: true, HoldsPlayer: false };
}
