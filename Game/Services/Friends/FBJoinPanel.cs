namespace Game;

/// <summary>Invites to the page of the house, with something for the way.</summary>
public sealed class FBJoinPanel : PanelBase
{
    private const float Apart = 118;

    private readonly Widget rewards;

    public FBJoinPanel() => Children =
    [
        new Card(Texts.FriendsTitle, Close)
        {
            Children =
            [
                new Widget
                {
                    Place = Wide(230),
                    Children = [.. ((CharacterType[])[CharacterType.Farmer, CharacterType.Nun, CharacterType.CanteenCooker, CharacterType.VIP])
                        .Select((who, i) =>
                    {
                        var friend = Showcase.Whole(who, i, i == 1 ? "EmotionHappy" : "Talk3");
                        friend.Place = Centre(Apart * (i - 1.5f), 0, 200, 230);
                        return friend;
                    })],
                },
                new Text(Texts.FriendsExplained, Styles.Plain) { Place = Centre(0, 0, 540), Align = Align.Centre, Wraps = true },
                rewards = new Widget { Place = Centre(), Layout = Row(gap: 14) },
                new GreenButton(Texts.OpenPage, FriendsReward.OpenPage) { Place = Centre(0, 0, 300), ShownIf = () => !FriendsReward.IsReady },
                new RewardButton(Texts.Collect, Take, Icons.Gift) { Place = Centre(0, 0, 300), ShownIf = () => FriendsReward.IsReady },
            ],
        },
    ];

    public override void ShowPanel()
    {
        rewards.Node.Clear();
        foreach (var reward in FriendsReward.All) rewards.Node.Add(new Tile(reward));
        base.ShowPanel();
    }

    private static void Take()
    {
        FriendsReward.Take();
        UIManager.Close<FBJoinPanel>();
    }
}
