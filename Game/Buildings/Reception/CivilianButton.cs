namespace Game;

/// <summary>Calls a family to the reception and shows how long it rests afterwards. The reception counts its time.</summary>
public sealed class CivilianButton : MainUITag
{
    public const string Name = "CivilianButton";

    private const float FollowSize = 15, FollowSeconds = 0.6f, RideSeconds = 5, AutomaticHeight = 40;

    private static readonly Saved<bool> isKnown = new($"hud_known_{Name}", false);

    private readonly Button civilianButton;
    private readonly Image civilianImage;
    private readonly Text callText, restText, automaticText;
    private Character? character;
    private (Vector3 Place, float Size) lookedAt;
    private float ride, rest;

    public CivilianButton() : base(Name)
    {
        IsUnlock = Active = false;
        OwnSize = new(150, 174);
        Children =
        [
            civilianButton = new Button(Skins.BigCallRests)
            {
                Place = Top(0, 136, 136),
                Clicked = Press,
                Meaning = Texts.CallFamily,
                Children =
                [
                    civilianImage = new Image(Skins.BigCall) { Place = Fill(), Filling = Filling.FromBottom, Filled = 0, IsGhost = true },
                    new Image(Icons.Bell) { Place = Centre(0, 6, 96, 96), IsGhost = true },
                    new Badge(RedDotTag.CivilButton) { Place = TopRight(4, 4, 32, 32) },
                ],
            },
            callText = new Text(Texts.CallFamily, Styles.Button) { Place = Bottom(12, 138), Active = false, Clicked = Press },
            restText = new Text(() => $"{(int)rest / 60:d2}:{(int)rest % 60:d2}", Styles.Badge) { Place = Bottom(16, 138) },
            automaticText = new Text(Texts.Automatic, Styles.Badge) { Place = Bottom(16, 138), Active = false },
        ];
    }

    /// <summary>A family can be called.</summary>
    public bool isTime { get; private set; }

    /// <summary>A family could have been called for a while, and the player is reminded of it.</summary>
    public bool IsReady { get; private set; }

    public override bool IsNew => IsReady && !isKnown.Value;

    /// <summary>
    /// One family comes, and by the luck of a director another one. If it is out of sight, the camera goes a little way with it and comes back.
    /// </summary>
    public void BtnClick(bool cameramove)
    {
        if (BuildManager.Instance.GetBuild(BuildUnitId.Reception) is not Reception reception) return;
        if (Stage.Random.Next(1, 101) <= 100 * DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.ReceptionNewCivilianMore))
            reception.CreateOneFamily();
        var leader = reception.CreateOneFamily();
        if (cameramove && !Tovik.IsInViewport(leader.Position)) Follow(leader);
        Rest();
        Tell(new FamilyCalled());
    }

    /// <summary>Shows how many of so many seconds are left.</summary>
    internal void ShowRest(float left, float all) => (rest, civilianImage.Filled) = (MathF.Max(left, 0), 1 - left / all);

    internal void Open()
    {
        Switch(isOpen: true);
        civilianButton.Node.Scale = 0.8f;
        civilianButton.ScaleTo(1, 0.3f, Ease.OutBack);
    }

    internal void Remind() => IsReady = true;

    protected override void OnStart()
    {
        RedDotMgr.Instance.AddRedDotCallBack(RedDotTag.CivilButton, () => IsReady);
        Every(1, ShowAutomatic);
    }

    protected override void OnUpdate()
    {
        if (character is null || ((ride -= Delta) > 0 && character.Exists())) return;
        character = null;
        var camera = CameraManager.Instance;
        camera.isLimit = true;
        if (!camera.IsCameraFollowTarget()) return; // the player has taken it
        camera.LookAt(lookedAt.Place, lookedAt.Size);
    }

    // A resting bell still stops the finger: nobody wants to open the building that lies behind it.
    private void Press()
    {
        if (!isTime) return;
        isKnown.Value = true;
        BtnClick(cameramove: true);
        AdsManager.ShowInsertAdPanel("inter_new_civilian", AdsManager.Instance.InterLevel > 1);
    }

    private void Follow(Character leader)
    {
        (character, ride) = (leader, RideSeconds);
        var camera = CameraManager.Instance;
        lookedAt = (camera.Position, camera.WantedSize);
        camera.isLimit = false;
        camera.CameraFollow(leader);
        camera.MoveSizeByTime(FollowSize, FollowSeconds);
    }

    private void Rest()
    {
        Switch(isOpen: false);
        IsReady = false;
    }

    private void Switch(bool isOpen)
    {
        isTime = callText.Active = isOpen;
        restText.Active = !isOpen;
        civilianImage.Filled = isOpen ? 1 : 0;
    }

    private void ShowAutomatic()
    {
        if (automaticText.Active || DirectorManager.Instance.GetDirectorEffect(DirectorEffectType.ReceptionAutoNewCivilian) <= 0) return;
        automaticText.Active = true;
        restText.Place = Bottom(AutomaticHeight, 138);
    }
}
