namespace Game;

/// <summary>
/// Short lessons on what a player has not found by himself: his first chest and the directors in it, and in the snowy world that everything can pay double.
/// </summary>
public sealed class SideLessons : Component
{
    private const float ChestSeconds = 1.5f, FollowSize = 20, FollowSeconds = 0.6f;

    private static NoviceGuidance Guide => NoviceGuidance.Instance;
    private static MainUI? Home => GameManager.Instance.mainUI;
    private static bool HasChest => MissionManager.Instance is { CurMilestone: { IsReady: true, Reward.eType: ResourcesType.FreeChest } };
    private static HudButton? DoubleButton => Home?.GetTag("DoubleAdBtn") is HudButton { IsThere: true } button ? button : null;

    protected override void OnCreate()
    {
        Listen(GameManager.InitFinishAction, LookForChest);
        Hear<MissionRewarded>(_ => LookForChest());
        Hear<ChestsOpened>(_ => Keys.KnowsChests.Value = true);
        if (G.dc.gsd.doubleRewardGuideTalls.Length > 0) Hear<StarLevelReached>(_ => LookForDouble());
    }

    private void LookForChest()
    {
        if (HasChest) Guide.Teach(Keys.KnowsChests, OpenChest);
    }

    private static void LookForDouble()
    {
        if (DoubleIncome.IsGift && DoubleButton is not null) Guide.Teach(DoubleIncome.HadGift, StartDouble);
    }

    private async Routine OpenChest()
    {
        await Say(1);
        for (int times = 0; times < 2 && HasChest; times++) // who has closed the window without taking it is shown the way once more
        {
            await Guide.Lead(() => Home?.tasksPanel?.Gift, () => UIManager.IsOpen<TaskProgress>() || !HasChest);
            await BeAlone();
        }
        if (!Keys.KnowsChests.Value || DirectorManager.Instance.GetShownDirectors().Find(director => director.IsCanUpGrade()) is not { } director) return;
        int level = director.level; // what a further one costs is up to the player
        await Say(2);
        await Guide.Lead(() => Home?.GetTag("ManageBtn"), UIManager.IsOpen<DirectorPanel>);
        await Guide.Lead(() => UIManager.Get<DirectorPanel>().Node.FindAll<DirectorCard>().FirstOrDefault(card => card.Who == director.View),
            UIManager.IsOpen<DirectorUpgardePanel>);
        await Guide.Lead(() => UIManager.Get<DirectorUpgardePanel>().Node.FindAll<PriceButton>().FirstOrDefault(button => button.IsSeen),
            () => director.level > level);
        LookAt(director);
        await BeAlone();
        await Say(3);

        static async Routine Say(int line)
        {
            await Guide.Say(line, G.dc.gsd.chestGuideTalls);
            Stage.Current.News.Tell(new SideLessonAdvanced(SideLesson.Chest, line));
        }
    }

    // He is at work behind the panels and is to be seen when they are closed.
    private static void LookAt(Director director)
    {
        var hired = CharacterManager.Instance.characters.OfType<DirectorAI>().FirstOrDefault(person => person.Did == director.directorData.id);
        if (hired is null) return; // his building stands in another world
        CameraManager.Instance.CameraFollow(hired);
        CameraManager.Instance.MoveSizeByTime(FollowSize, FollowSeconds);
    }

    /// <summary>Lets the player look at what he has opened until he has closed it. A chest comes a moment after the gift it was in.</summary>
    private async Routine BeAlone()
    {
        do
        {
            await Until(() => !UIWindown.Instance.HaveUI());
            await RealSeconds(ChestSeconds);
        }
        while (UIWindown.Instance.HaveUI());
    }

    private static async Routine StartDouble()
    {
        await Guide.Say(1, G.dc.gsd.doubleRewardGuideTalls);
        Stage.Current.News.Tell(new SideLessonAdvanced(SideLesson.DoubleIncome, 1));
        await Guide.Lead(() => DoubleButton, () => !DoubleIncome.IsGift);
        Stage.Current.News.Tell(new SideLessonAdvanced(SideLesson.DoubleIncome, 2));
    }
}
