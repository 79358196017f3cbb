namespace Game;

/// <summary>The first lessons of a world. There are none to give, so they have always been finished.</summary>
public sealed partial class NoviceGuidance : SingleInstance<NoviceGuidance>
{
    /// <summary>The lessons of this world are over.</summary>
    public bool isFinishGuide { get; set; } = true;

    /// <summary>Some lesson is being given right now.</summary>
    public bool isNoviceGuide { get; set; }

    /// <summary>Taps on buildings count.</summary>
    public bool isCanClickBuild { get; set; } = true;

    /// <summary>Times everybody's walking speed.</summary>
    public float guideSpeedMul { get; set; } = 1;

    /// <summary>An unfinished first lesson of that world begins with an empty house.</summary>
    public static bool StartsAnew(int world) => world == 1;

    public void NoviceShowUpgradeFinger() { }
}
