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

    public void AddValue(float amount) => content.Value = Math.Clamp(Value + amount, 0, MaxValue);
    public void Empty() => content.Value = 0;
}
