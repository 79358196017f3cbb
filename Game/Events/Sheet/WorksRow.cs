namespace Game;

/// <summary>How long building works still take, and the two ways to have them done sooner.</summary>
public sealed class WorksRow : Image
{
    public WorksRow(Func<BuildUnlockTimeText?> works) : base(Skins.Row)
    {
        Place = Wide(104);
        ShownIf = () => works() is not null;
        Children =
        [
            new Image(Icons.Hammer) { Place = Left(14, 60, 60) },
            new ProgressBar(() => works()?.GetSliderValue() ?? 0, () => Texts.TimeLeft(works()?.SecondsLeft ?? 0)) { Place = Left(86, 196, 36) },
            new AdButton(() => works() is { } board ? board.SkipAdText() : "", () => works()?.SkipByAd())
            {
                Place = Right(196, 188, 78),
                ShownIf = () => AdsManager.HasReward && works() is { nowAdNumber: > 0 },
                Placement = BuildUnlockTimeText.Film,
            },
            new PriceButton(ResourcesType.Diamond, () => new Currency(works()?.GetDiamondNumber() ?? 0), () => works()?.FinishBtnClick())
            {
                Place = Right(12, 176, 78),
                Label = Texts.Finish,
            },
        ];
    }
}
