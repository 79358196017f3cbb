namespace Game;

/// <summary>The next task, above the desk of the HUD. When it is done the whole row is gold, and a press takes the reward.</summary>
public sealed class TaskRow : Button
{
    public TaskRow(Picture icon, Func<Phrase> task, Func<float> share, Func<Phrase> progress, ResData reward, Action clicked) : base(Skins.TaskRow)
    {
        OwnSize = new(690, 92);
        Look = () => share() >= 1 ? Skins.DoneTaskRow : Skins.TaskRow;
        Clicked = clicked;
        Children =
        [
            new Image(icon) { Place = Left(16, 60, 60), IsGhost = true },
            new Text(task, Styles.Heading) { Place = Fill(92, 8, 104, 44), Align = Align.Left },
            new ProgressBar(share, progress) { Place = Fill(92, 52, 104, 17), ShownIf = () => share() < 1 },
            new Text(Texts.Collect, Styles.OnGold) { Place = Fill(92, 44, 104, 12), Align = Align.Left, ShownIf = () => share() >= 1 },
            new RewardTile(reward, () => share() < 1 ? RewardState.Ahead : RewardState.Ready) { Place = Right(18, 70, 68), IsGhost = true },
        ];
    }
}
