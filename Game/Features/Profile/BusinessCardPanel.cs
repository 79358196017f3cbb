namespace Game;

/// <summary>
/// The player's card: his face, his name, and on a shelf the trophies he is proudest of. Below it, if he wants, all others to choose from.
/// What he chooses counts when he says so.
/// </summary>
public sealed class BusinessCardPanel : FreshPanel
{
    private const int Slots = 3;

    private readonly List<int> chosen = [];
    private Widget picker = null!;

    public override PanelLayer Layer => PanelLayer.Popup;

    private static UserInfoManager Profile => UserInfoManager.Instance;

    public override void OnBack()
    {
        if (picker.Active) Leave();
        else base.OnBack();
    }

    protected override Widget Lay()
    {
        ReadChosen();
        return new Card(Texts.MyCard, Close)
        {
            Place = Centre(0, 0, 690),
            Children =
            [
                new Widget
                {
                    Place = Wide(356),
                    Children =
                    [
                        new Image(Skins.Portrait)
                        {
                            Place = TopLeft(6, 6, 176, 176),
                            Children = [new Image(null) { Place = Fill(8, 8, 8, 10), Look = () => HeadIcons.Of(Profile.UserIconId) }],
                        },
                        new Text(() => Profile.UserName, Styles.Title with { Colour = Colour.White }) { Place = TopLeft(206, 30, 330, 56), Align = Align.Left },
                        new Text(() => $"ID {Profile.UserID}", Styles.Small) { Place = TopLeft(208, 92, 330, 30), Align = Align.Left },
                        new Button(Skins.Sand)
                        {
                            Place = TopRight(4, 26, 72, 72),
                            Clicked = static () => UIManager.Open<UserInfoPanel>(),
                            Meaning = Texts.WhoAreYou,
                            Children = [new Image(Icons.Pencil) { Place = Centre(0, 2, 46, 46), IsGhost = true }],
                        },
                        new Image(Skins.Wall) { Place = Foot(0, 150), Children = [new Badge(() => Keys.FirstHonour.Value)] },
                        new Widget { Place = Bottom(4), Layout = Row(gap: 26), Children = [.. Enumerable.Range(0, Slots).Select(Slot)] },
                    ],
                },
                picker = new Widget
                {
                    Place = Wide(),
                    Layout = Column(gap: 14),
                    Active = false,
                    Children =
                    [
                        new Widget
                        {
                            Place = Wide(64),
                            Children =
                            [
                                new Text(() => HonorManager.Won.Any() ? Texts.ProudestOf() : Texts.NoTrophies(), Styles.Plain)
                                {
                                    Place = Fill(76, 0, 76, 0),
                                    Align = Align.Centre,
                                    Wraps = true,
                                },
                                new Button(Skins.Close)
                                {
                                    Place = Right(0, 64, 64),
                                    Clicked = Leave,
                                    Children = [new Image(Icons.Cross) { Place = Centre(0, 2, 44, 44), IsGhost = true }],
                                },
                            ],
                        },
                        new Widget { Layout = Grid(columns: 5, gap: 12), Children = [.. HonorManager.Won.Select(Choice)] },
                        new GreenButton(Texts.KeepTrophies, Keep) { OwnSize = new(300, 84), ShownIf = HonorManager.Won.Any },
                    ],
                },
            ],
        };
    }

    private Button Slot(int index)
    {
        HonorData? Kept() => index < chosen.Count ? HonorManager.GetHonorData(chosen[index]) : null;
        return new(null)
        {
            OwnSize = new(172, 190),
            Clicked = () =>
            {
                if (!picker.Active) Choose();
                else if (index < chosen.Count) chosen.RemoveAt(index);
            },
            Children =
            [
                new Image(null) { Place = Bottom(14, 162, 162), Look = () => Kept()?.Trophy.Icon, IsGhost = true },
                new Image(Icons.Plus) { Place = Bottom(44, 64, 64), ShownIf = () => Kept() is null, IsGhost = true },
            ],
        };
    }

    private Button Choice(HonorData honour)
    {
        int Rank() => chosen.IndexOf(honour.id) + 1;
        return new(Skins.Tile)
        {
            OwnSize = new(116, 126),
            Look = () => Rank() > 0 ? Skins.ChosenTile : chosen.Count < Slots ? Skins.Tile : Skins.LockedTile,
            Clicked = () =>
            {
                if (!chosen.Remove(honour.id) && chosen.Count < Slots) chosen.Add(honour.id);
            },
            Children = [new Image(honour.Trophy.Icon) { Place = Fill(6, 6, 6, 10), IsGhost = true }, new Badge(Rank)],
        };
    }

    private void Choose()
    {
        picker.Active = true;
        Stage.Screen.Surprise(); // the next press on a trophy takes it away
        if (Keys.FirstHonour.Value != 0) Keys.FirstHonour.Value = 0;
    }

    private void ReadChosen()
    {
        chosen.Clear();
        chosen.AddRange(Profile.Honours.Where(id => HonorManager.GetHonorData(id) is not null).Take(Slots));
    }

    // All stay as they were.
    private void Leave()
    {
        ReadChosen();
        picker.Active = false;
    }

    private void Keep()
    {
        Profile.Honours = chosen;
        picker.Active = false;
        ToastManager.Show(Texts.TrophiesKept());
    }
}
