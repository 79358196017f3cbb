namespace Game;

public enum PiggyBankType
{
    None,
    main,
    Activity,
}

/// <summary>A pig that something is saved in. What does not fit is lost.</summary>
public sealed class PiggyBank(PiggyBankType type, Func<float> most)
{
    private readonly Saved<float> content = new($"PiggyBankValue{type}", 0);

    public float Value => content.Value;
    public float MaxValue => most();
    public bool IsMax => Value >= MaxValue;

    /// <summary>How much has fallen in that nobody has seen yet.</summary>
    public float Unseen { get; set; }

    public void AddValue(float amount)
    {
        float before = Value;
        content.Value = Math.Clamp(before + amount, 0, MaxValue);
        Unseen += Value - before;
    }

    public void Empty() => content.Value = 0;
}
