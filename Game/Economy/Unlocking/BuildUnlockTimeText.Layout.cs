namespace Game;

public sealed partial class BuildUnlockTimeText
{
    public BuildUnlockTimeText(BuildingStagingData building)
    {
        this.building = building;
        FillAmoutNowTime = SavedLevels.GetElapsed(building.BuildingId);
        Finished = new Wait(this);
        Scale = 0.021f;
        Children =
        [
            new Image(Skins.Card)
            {
                OwnSize = new(330, 0),
                Layout = Column(gap: 10, padding: new(20, 16, 20, 20)),
                Children =
                [
                    new Text(() => building.LanguageId, Styles.Heading) { Place = Centre() },
                    new ProgressBar(GetSliderValue, () => GameTimeManager.GetTimeWithHours(SecondsLeft)) { OwnSize = new(290, 40) },
                    new ShorterWorks(() => this) { Layout = Column(gap: 10) },
                ],
            },
        ];
    }
}
