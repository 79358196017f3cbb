namespace Game;

/// <summary>What the rest of the game asks of the tutorial. Without lessons to give it has always finished.</summary>
public sealed partial class NoviceGuidance : SingleInstance<NoviceGuidance>
{
    /// <summary>The lessons of this world are over.</summary>
    public bool isFinishGuide { get; set; } = true;

    /// <summary>Some lesson is being given right now.</summary>
    public bool isNoviceGuide { get; set; }

    public bool isChestGuide { get; set; }

    /// <summary>Taps on buildings count.</summary>
    public bool isCanClickBuild { get; set; } = true;

    /// <summary>The camera keeps to its bounds.</summary>
    public bool cameraCanLimit { get; set; } = true;

    /// <summary>Times everybody's walking speed.</summary>
    public float guideSpeedMul { get; set; } = 1;

    /// <summary>Runs when the lessons of this world are over.</summary>
    public Signal finishedAction { get; } = new();

    /// <summary>A lesson waits until the task <see cref="curTaskID"/> is done by an upgrade, and is told by <see cref="UpgradeAction"/>.</summary>
    public bool IsUpgradeJudge { get; set; }

    public int curTaskID { get; set; }
    public Action? UpgradeAction { get; set; }

    public bool FinishGuideCompled() => isFinishGuide;

    public void OnGuildeClick() { }
    public void HideFinger() { }
    public void NoviceShowUpgradeFinger() { }
    public void CheckAllInOneGiftGuide() { }
}
