namespace Game;

/// <summary>The two ways to have a building sooner: watch an ad, or pay for the rest of the time.</summary>
public sealed class ShorterWorks : Widget
{
    public ShorterWorks(Func<BuildUnlockTimeText?> countdown)
    {
        Place = Centre();
        Layout = Row(gap: 16, padding: new(0, 22, 0, 0));
        Children =
        [
            new AdButton(() => countdown() is { } works ? works.SkipAdText() : "", () => countdown()?.SkipByAd())
            {
                ShownIf = () => AdsManager.HasReward && countdown() is { nowAdNumber: > 0 },
                Placement = BuildUnlockTimeText.Film,
            },
            new PriceButton(ResourcesType.Diamond, () => new Currency(countdown()?.GetDiamondNumber() ?? 0), () => countdown()?.FinishBtnClick())
            {
                Label = Texts.Finish,
            },
        ];
    }
}
