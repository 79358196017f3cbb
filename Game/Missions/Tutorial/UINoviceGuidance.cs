namespace Game;

/// <summary>What the finger of the tutorial points at.</summary>
public enum UINoviceFingerTag
{
    None,
}

/// <summary>The finger, the mask and the talk window of the tutorial.</summary>
public sealed class UINoviceGuidance : SingleInstance<UINoviceGuidance>
{
    public static ref UINoviceFingerTag tempTag => ref Instance.tag;

    private UINoviceFingerTag tag;
}
