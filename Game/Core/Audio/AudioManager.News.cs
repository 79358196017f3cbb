namespace Game;

// What the great and small moments of the house sound like.
public sealed partial class AudioManager
{
    protected override void OnCreate()
    {
        Hear<FamilyCalled>(_ => Ring());
        Hear<MissionRewarded>(_ => TaskSuccess());
        Hear<UnitRaised>(_ => Star());
        Hear<UnitEvolved>(_ => Star());
        Hear<EventDirectorRaised>(_ => Star());
        Hear<SkillRaised>(_ => Star());
        Hear<WarehouseRaised>(_ => Star());
        Hear<CartsRaised>(_ => Star());
        Hear<UnitUnlocked>(_ => Unlock());
        Hear<BuildingOpened>(_ => Unlock());
        Hear<BuildingEnlarged>(_ => Enlarged());
        Hear<StarLevelReached>(_ => StarLevel());
        Hear<DayPartBegun>(news =>
        {
            if (news.Part != DayPart.Afternoon) Chime(news.Part == DayPart.Night ? Sounds.Night : Sounds.Morning);
        });
        Hear<ResourceSpent>(cost =>
        {
            if (cost.Type == ResourcesType.Diamond) DCost_UI();
        });
        Hear<AdReport>(HushForFilms);
    }

    // Whatever becomes of a film, the game is heard again.
    private void HushForFilms(AdReport report)
    {
        if (report.Unit.Format == AdFormat.BANNER) return;
        if (report.Event == AdEvent.Displayed) CloseAudio();
        if (report.Event is AdEvent.Hidden or AdEvent.DisplayFailed) OpenAudio();
    }
}
