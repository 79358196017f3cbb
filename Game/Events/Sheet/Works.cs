namespace Game;

/// <summary>Something that is being built, and the two ways to have it sooner.</summary>
public sealed record Works(Func<float> SecondsLeft, Func<float> Share)
{
    /// <summary>What an ad takes away of the time.</summary>
    public required Func<Phrase> Skip { get; init; }
    public required Func<bool> CanWatch { get; init; }
    public required Action Watch { get; init; }

    /// <summary>What it costs to have it at once.</summary>
    public required Func<Currency> Diamonds { get; init; }
    public required Action Finish { get; init; }

    public bool IsOn => SecondsLeft() > 0;
}

/// <summary>How long it still takes, and what makes that shorter.</summary>
public sealed class WorksRow : Image
{
    public WorksRow(Works works) : base(Skins.Row)
    {
        Place = Wide(104);
        ShownIf = () => works.IsOn;
        Children =
        [
            new Image(Icons.Hammer) { Place = Left(14, 60, 60) },
            new ProgressBar(works.Share, () => Texts.TimeLeft(works.SecondsLeft())) { Place = Left(86, 196, 36) },
            new PriceButton(Price.Ad(works.CanWatch, works.Skip), works.Watch) { Place = Right(196, 188, 78) },
            new PriceButton(ResourcesType.Diamond, works.Diamonds, works.Finish) { Place = Right(12, 176, 78), Label = Texts.Finish },
        ];
    }
}
