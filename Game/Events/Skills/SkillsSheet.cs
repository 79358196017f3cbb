namespace Game;

/// <summary>What everybody at the fair can learn from books.</summary>
public sealed class SkillsSheet : Widget
{
    /// <param name="books">How many there are.</param>
    public SkillsSheet(LevelOffer[] skills, Func<Phrase> books, Action close)
    {
        Place = Fill();
        Children =
        [
            new Card(Texts.Skills, close)
            {
                Place = Centre(0, -20, 714),
                Children = [new HintRow(Texts.BooksTeachEverybody, Icons.SkillBook, books), .. skills.Select(skill => new OfferRow(skill))],
            },
        ];
    }
}
