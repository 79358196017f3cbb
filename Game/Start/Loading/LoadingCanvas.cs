namespace Game;

/// <summary>Covers the way into the first world. It stays until its bar is full.</summary>
public sealed class LoadingCanvas : LoadingBase
{
    private const float FirstShare = 0.8f, FirstSeconds = 1.5f, LastSeconds = 1;

    private readonly LoadingAnimation loadingAnimation;

    public LoadingCanvas() => Children =
    [
        new IslandView(Worlds.First) { Place = Fill(-4) },
        new Text(Texts.GameName, Styles.Logo) { Place = Top(150) },
        loadingAnimation = new LoadingAnimation { Place = Bottom(120) },
        new Text($"V{AppMgr.GetAppVersion()}", Styles.Badge) { Place = BottomLeft(24, 18) },
        new Text(() => $"ID:{UserInfoManager.Instance.UserID}", Styles.Badge) { Place = BottomRight(24, 18) },
    ];

    public override void StartLoading() => loadingAnimation.GoTo(FirstShare, FirstSeconds);
    public override void SetLoadingProgress(float progress) => loadingAnimation.Progress = progress;
    public override float GetCurProgress() => loadingAnimation.Progress;

    public override void EndLoading() => loadingAnimation.GoTo(1, LastSeconds).Then(() =>
    {
        LoadingManager.isLoadingFinish = true;
        Destroy();
    });
}
