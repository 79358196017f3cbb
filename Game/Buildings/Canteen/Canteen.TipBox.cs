namespace Game;

// The box into which visitors put their crosses. When it is full a tap turns them into money.
public sealed partial class Canteen
{
    private Saved<int> Crosses => field ??= new($"tip_crosses_{GameManager.Instance.WorldId}", 0);
    private Saved<int> Limit => field ??= new($"tip_limit_{GameManager.Instance.WorldId}", 0);

    /// <summary>Crosses in the box, and how many fill it.</summary>
    public int NowNumber { get => Crosses.Value; private set => Crosses.Value = value; }

    /// <inheritdoc cref="NowNumber"/>
    public int MaxLimit { get => Limit.Value; private set => Limit.Value = value; }

    /// <summary>The player collects what is in the box.</summary>
    public void RayClickMoney()
    {
        var ratios = GameManager.Instance.StarRelationData.VaultMaxLimitRatios;
        float minutes = float.Lerp(ratios[0], ratios[1], Stage.Random.NextSingle());
        MoneyModel.Active = boxHint.Active = false;
        AudioManager.Instance.PlaySfx(Sounds.Money);
        var reward = GameManager.Instance.GetIncome() * (minutes * (1 + DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.TipsAndCollectionMoney)));
        GameManager.Instance.BuildAddMoney(reward, MoneyModel.Position, "VaultIncome");
        NowNumber = 0;
        foreach (var stage in boxContent.Children) stage.Active = false;
        GetMaxLimit();
        ButtonTips.Hide(ButtonTips.TipsType.VaultIncomeTips);
        Keys.TipsCollected.Value++;
        Tell(new TipBoxEmptied());
    }

    /// <summary>Adds the crosses that have come together while the player was away.</summary>
    public void OfflineAddCrossNumber(int number) => Fill(number);

    internal void AddCrossNumber()
    {
        Fill(1);
        boxHint.Active = MoneyModel.Active && NoviceGuidance.Instance.isFinishGuide;
    }

    private void Fill(int number)
    {
        NowNumber = Math.Min(NowNumber + number, MaxLimit);
        if (NowNumber == MaxLimit)
        {
            MoneyModel.Active = true;
            ButtonTips.ShowQueue(ButtonTips.TipsType.VaultIncomeTips, () => CameraManager.Instance.LookAt(MoneyModel.Position));
        }
        float filled = (float)NowNumber / MaxLimit * boxContent.Children.Count;
        for (int i = 0; i < boxContent.Children.Count; i++) boxContent.Children[i].Active = NowNumber > 0 && filled >= i;
    }

    private void GetMaxLimit()
    {
        var numbers = GameManager.Instance.StarRelationData.VaultNumbers;
        MaxLimit = Stage.Random.Next(numbers[0], numbers[1]);
    }
}
