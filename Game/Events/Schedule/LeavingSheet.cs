namespace Game;

/// <summary>The fair closes while somebody is there: he goes home by himself after a few seconds, or at once.</summary>
public sealed class LeavingSheet : Widget
{
    public LeavingSheet(Func<int> seconds, Action leave)
    {
        Place = Fill();
        Children =
        [
            new Card(Texts.FairIsOver)
            {
                Place = Centre(0, 0, 600),
                Children =
                [
                    new Image(Skins.DuskWindow) { Place = Wide(280), Children = [FairGate.Closing(HeadIcons.LookOf(UserInfoManager.Instance.UserIconId))] },
                    new Text(Texts.RewardsWaitAtHome, Styles.Heading) { Place = Wide(72, margin: 10), Wraps = true, Align = Align.Centre },
                    new GreenButton(() => Texts.HomeIn(seconds()), leave) { Place = Centre(0, 0, 360, 88) },
                ],
            },
        ];
    }
}
