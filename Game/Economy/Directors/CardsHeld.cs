namespace Game;

/// <summary>At the foot of a director's card: how many of his cards there are for the next level, or what has to happen before he comes.</summary>
public sealed class CardsHeld : Widget
{
    public CardsHeld(Director director)
    {
        Place = Foot(16, 34);
        Children =
        [
            new ProgressBar(() => director.CardShare, SayCards) { Place = Fill(17, 3, 17, 5), ShownIf = IsKnown },
            new Text(director.GetUnlockStr, Styles.Small) { Place = Fill(14, 0, 14, 0), Wraps = true, ShownIf = () => !IsKnown() },
        ];

        bool IsKnown() => director.directorState != DirectorState.Lock;

        Phrase SayCards()
        {
            if (director.IsFullLevel()) return Texts.Max();
            return !director.IsUnlock() && director.IsCanUpGrade() ? Texts.Hire() : $"{director.exp}/{director.GetCurLevelNeedCardCount()}";
        }
    }
}
