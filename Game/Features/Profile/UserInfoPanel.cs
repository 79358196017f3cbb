namespace Game;

/// <summary>Where the player chooses his face and his name. A face is his at once, a name is the server's to grant.</summary>
public sealed class UserInfoPanel : PanelBase
{
    private readonly Widget naming;
    private readonly TextField name;

    public UserInfoPanel() => Children =
    [
        new Card(Texts.WhoAreYou, Close)
        {
            Place = Centre(0, 0, 690),
            Children =
            [
                new Widget
                {
                    Place = Wide(206),
                    Children =
                    [
                        new Image(Skins.ChosenPortrait)
                        {
                            Place = Left(6, 196, 196),
                            Children = [new Image(null) { Place = Fill(8, 8, 8, 12), Look = () => HeadIcons.Of(Profile.UserIconId) }],
                        },
                        naming = new Widget
                        {
                            Place = Fill(222, 0, 6, 0),
                            Layout = Column(gap: 12),
                            Children =
                            [
                                new Text(Texts.ChangeName, Styles.Plain) { Place = Wide(34), Align = Align.Centre },
                                name = new TextField(() => Profile.UserName) { OwnSize = new(370, 68), MaxLength = UserInfoManager.LongestName },
                                Confirm(Price.Free(), isFree: true),
                                Confirm(Price.Of(UserInfoManager.ChangeCost.eType, UserInfoManager.ChangeCost.GetCurrency) with { Repeats = false },
                                    isFree: false),
                            ],
                        },
                    ],
                },
                new Widget
                {
                    Layout = Grid(columns: 5, gap: 14, padding: new(0, 8, 0, 0)),
                    Children = [.. Enumerable.Range(1, HeadIcons.Count).Select(Head)],
                },
            ],
        },
    ];

    public override PanelLayer Layer => PanelLayer.Popup;

    private static UserInfoManager Profile => UserInfoManager.Instance;

    public override void ShowPanel()
    {
        name.Words = "";
        base.ShowPanel();
    }

    // By then the field has let go of the keys.
    protected override void OnLateUpdate()
    {
        if (Stage.Input.Pressed(Key.Enter) && name.Words.Length > 0 && !naming.IsLocked) Run(Rename());
    }

    private static Button Head(int id) => new(Skins.Portrait)
    {
        OwnSize = new(114, 114),
        Look = () => Profile.UserIconId == id ? Skins.ChosenPortrait : Skins.Portrait,
        Clicked = () => Profile.ChangeUserIcon(id),
        Children =
        [
            new Image(HeadIcons.Of(id)) { Place = Fill(6, 6, 6, 9), IsGhost = true },
            new Image(Icons.Check) { Place = BottomRight(-8, -8, 44, 44), IsGhost = true, ShownIf = () => Profile.UserIconId == id },
        ],
    };

    private PriceButton Confirm(Price price, bool isFree) => new(price, () => Run(Rename()))
    {
        OwnSize = new(230, 80),
        ShownIf = () => Profile.IsFreeChange == isFree,
    };

    private async Routine Rename()
    {
        naming.IsLocked = naming.IsGrey = true;
        await Profile.ConfirmChangeName(name.Words);
        naming.IsLocked = naming.IsGrey = false;
        if (name.Words.Trim() == Profile.UserName) name.Words = ""; // what has not been granted can be mended
    }
}
