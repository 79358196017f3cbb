namespace Game;

/// <summary>What to do next at the fair. A reward is its own button, and the row leads to where the task is done.</summary>
public sealed class FairTasksSheet : Widget
{
    /// <param name="bonus">Percent that tasks pay more for a while.</param>
    /// <param name="bonusSeconds">How long they still do.</param>
    public FairTasksSheet(FairTask[] tasks, int bonus, Func<float> bonusSeconds, Action close)
    {
        Place = Fill();
        Children =
        [
            new Card(Texts.Missions, close)
            {
                Place = Centre(0, -20, 700),
                Children =
                [
                    new Image(Skins.ChosenRow)
                    {
                        Place = Wide(72),
                        ShownIf = () => bonusSeconds() > 0,
                        Children =
                        [
                            new Image(Icons.Gift) { Place = Left(14, 52, 52) },
                            new Text(() => Texts.TasksPayMore(bonus), Styles.Heading) { Place = Fill(80, 0, 166, 3), Align = Align.Left, Wraps = true },
                            new TimeTag(bonusSeconds) { Place = Right(16) },
                        ],
                    },
                    .. tasks.Select(task => new ListRow(task.Icon, task.Name, new RewardTile(task.Reward, task.State, task.Take) { OwnSize = new(84, 84) })
                    {
                        Progress = (task.Share, task.Progress),
                        Clicked = task.Press,
                    }),
                ],
            },
        ];
    }
}
