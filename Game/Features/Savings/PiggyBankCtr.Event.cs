namespace Game;

// The pig of the event worlds saves the chips that are played there. Each time it is broken takes another hammer.
public sealed partial class PiggyBankCtr
{
    private readonly Saved<int> broken = new("PiggyBankActivityReward", 0);
    private readonly Saved<bool> hasHammer = new("PiggyBankActivityRewardClaim", false);

    private PiggyBank EventPig => field ??= new(PiggyBankType.Activity, () => Data.piggyBankAccumulate.activityStorageMaxValue);

    /// <summary>Whether the pig has been broken as often as it can be.</summary>
    public bool IsActivityOver => broken.Value >= Data.piggyBankAccumulate.activityRewardCount;

    /// <summary>How many tokens are paid for a full one.</summary>
    public int ActivityReward => Data.piggyBankAccumulate.activityRewardValue;

    /// <summary>How much it has to eat until then.</summary>
    public int ActivityRoom => (int)EventPig.MaxValue;

    /// <summary>The player has the hammer for this one.</summary>
    public bool HasActivityHammer => hasHammer.Value;

    public int GetCurRewardActivityValue() => (int)EventPig.Value;
    public float GetCurActivityValueRatio() => EventPig.Value / EventPig.MaxValue;
    public bool CanClaimPiggyBankActivity() => EventPig.IsMax && hasHammer.Value;

    public void AddPiggyBankActivityValue(float amount) => EventPig.AddValue(amount);

    public bool RewardPiggyBankActivity()
    {
        if (!CanClaimPiggyBankActivity()) return false;
        hasHammer.Value = false;
        EventPig.Empty();
        broken.Value++;
        Rewards.Give(ResourcesType.ThemedGachaCoin, new Currency(Data.piggyBankAccumulate.activityRewardValue), "PiggyBankActivityClaim");
        return true;
    }

    private void NoteHammer(ProductBase product)
    {
        if (product == ShopManager.Instance.piggyBankActivity) hasHammer.Value = true;
    }
}
