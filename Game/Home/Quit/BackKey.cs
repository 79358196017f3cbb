namespace Game;

/// <summary>Escape leaves whatever is open, and so does the left arrow. Without an open panel that one moves the view.</summary>
public sealed class BackKey : Component
{
    protected override void OnUpdate()
    {
        bool isEscape = Stage.Input.Pressed(Key.Escape);
        if (!isEscape && !Stage.Input.Pressed(Key.Left)) return;
        if (Stage.Screen.Node.FindAll<Notice>().LastOrDefault() is { } notice) notice.Close(); // it lies over everything else
        else if ((isEscape || UIWindown.Instance.HaveUI()) && CanGoBack()) UIWindown.Instance.HideCurUI();
    }

    // Not below a loading screen or a film, nor while a lesson has something to say or to show.
    private bool CanGoBack() => Stage.Clock.Speed > 0 && !WorkbenchKey.IsOpen && !LoadingManager.Instance.IsCovering
        && NoviceGuidance.Instance is { isFinishGuide: true, HoldsPlayer: false };
}
