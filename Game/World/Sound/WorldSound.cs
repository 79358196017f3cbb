namespace Game;

/// <summary>What a world sounds like: its music, and what its great and small moments ring with.</summary>
public sealed class WorldSound : Component
{
    protected override void OnCreate()
    {
        var audio = AudioManager.Instance;
        Hear<FamilyCalled>(_ => audio.Ring());
        Hear<MissionRewarded>(_ => audio.TaskSuccess());
        Hear<UnitRaised>(news =>
        {
            if (news.Level == 1) audio.Unlock();
            else audio.Star();
        });
        Hear<UnitEvolved>(_ => audio.Star());
        Hear<EventDirectorRaised>(_ => audio.Star());
        Hear<SkillRaised>(_ => audio.Star());
        Hear<WarehouseRaised>(_ => audio.Star());
        Hear<CartsRaised>(_ => audio.Star());
        Hear<BuildingOpened>(_ => audio.Unlock());
        Hear<BuildingEnlarged>(_ => audio.Enlarged());
        Hear<StarLevelReached>(_ => audio.StarLevel());
        Hear<DayPartBegun>(RingIn);
        Hear<ResourceSpent>(cost =>
        {
            if (cost.Type == ResourcesType.Diamond) audio.DCost_UI();
        });
    }

    protected override void OnStart() => Follow();
    protected override void OnUpdate() => Follow();

    private static void Follow() => AudioManager.Instance.Song = AudioManager.ChooseCurSceneBgm();

    // Where a show is heard its music goes on, and nothing has to wait for its end.
    private static void RingIn(DayPartBegun news)
    {
        if (news.Part == DayPart.Afternoon) return;
        var (audio, chime) = (AudioManager.Instance, news.Part == DayPart.Night ? Sounds.Night : Sounds.Morning);
        if (audio.Song == AudioManager.ChooseCurSceneBgm()) audio.PlaySfx(chime);
        else audio.PlayBetweenTunes(chime);
    }
}
