namespace Game;

/// <summary>All rewards of the fair in a row that can be pulled. It begins where the player is.</summary>
public sealed class MilestoneRoad : Widget
{
    private const float Step = 140, Tile = 92, Inset = 16, Start = 2; // five of them have room

    public MilestoneRoad(Func<Currency> earned, FairMilestone[] milestones)
    {
        var road = new Scroll(Row(padding: new(Inset, 0, 0, 0)))
        {
            Place = Fill(),
            Children =
            [
                new RewardTrack(Icons.MoneyPile, () => earned().GetValueFloat(), [.. milestones.Select(Mark)])
                {
                    Place = Left(0, Step * milestones.Length + 60, 150),
                    Write = _ => $"{earned():k}",
                },
            ],
        };
        int next = Array.FindIndex(milestones, milestone => milestone.State() != RewardState.Taken);
        if (next > 1) road.Shift = new(Tile / 2 - Start - Inset - next * Step, 0); // the last one that was taken is the first to be seen
        Place = Wide(152, margin: -8);
        Children = [road];
    }

    private static Milestone Mark(FairMilestone milestone) =>
        new(milestone.Need.GetValueFloat(), milestone.Reward, () => milestone.State() == RewardState.Taken, milestone.Take)
        {
            Label = () => $"{milestone.Need:k}",
        };
}
