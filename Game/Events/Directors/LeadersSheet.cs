namespace Game;

/// <summary>All who lead a house of the fair, each in front of the colour of his goods.</summary>
public sealed class LeadersSheet : Widget
{
    private const int InRow = 4;

    /// <param name="experience">What there is to learn with.</param>
    public LeadersSheet(LeaderView[] leaders, Func<Phrase> experience, Action close)
    {
        Place = Fill();
        Children =
        [
            new Card(Texts.Directors, close)
            {
                Place = Centre(0, -20, 714),
                Children =
                [
                    new HintRow(Texts.TheyLearnByWorking, Icons.ActivityDirectorExp, experience),
                    .. leaders.Chunk(InRow).Select(row => new Widget
                    {
                        Place = Centre(),
                        Layout = Row(gap: 12, padding: new(0, 8, 0, 0)),
                        Children = [.. row.Select(leader => new LeaderCard(leader))],
                    }),
                ],
            },
        ];
    }
}
