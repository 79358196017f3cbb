namespace Game;

/// <summary>A milestone is opened: first the gift, then what was in it. That is the player's already.</summary>
public sealed class MilstoneRewardPanel : PanelBase
{
    private const float GiftSeconds = 0.9f, RewardSeconds = 0.45f;

    private readonly Image gift, glory;
    private readonly Widget reward;
    private bool isShown;

    public MilstoneRewardPanel() => Children =
    [
        new Image(null) { Place = Fill(), Clicked = GoOn },
        new Text(() => Texts.MilestoneReached(Opened), Styles.BigTitle) { Place = Centre(0, 330) },
        glory = new Image(Icons.Glory) { Place = Centre(0, 30, 560, 560), IsGhost = true },
        gift = new Image(Icons.Gift) { Place = Centre(0, 30, 300, 300), IsGhost = true },
        reward = new Tile(() => Milestone is null ? null : Icons.Of(Milestone.Reward.eType), SayAmount, Styles.Money)
        {
            Place = Centre(0, 30, 260, 260),
            IsGhost = true,
        },
        new Text(Texts.TapToContinue, Styles.Button) { Place = Centre(0, -200), ShownIf = () => isShown },
    ];

    public override PanelLayer Layer => PanelLayer.Popup;

    public Mission? Milestone { get; set; }
    public int Multiple { get; set; } = 1;

    /// <summary>How many have been opened in this world.</summary>
    private static int Opened
    {
        get => PlayerPrefsDictionary.GetInt(G.MILESTONENUM + GameManager.Instance.WorldId, 0);
        set => PlayerPrefsDictionary.SetInt(G.MILESTONENUM + GameManager.Instance.WorldId, value);
    }

    public override void ShowPanel()
    {
        base.ShowPanel();
        Opened++;
        isShown = false;
        gift.Active = true;
        gift.Node.Scale = reward.Node.Scale = glory.Node.Scale = 0;
        gift.ScaleTo(1, GiftSeconds, Ease.OutElastic).Then(ShowReward);
    }

    private Phrase SayAmount() => Milestone is null ? "" : Texts.Amount(Milestone.Reward.eType, Milestone.Reward.GetCurrency() * Multiple);

    private void ShowReward()
    {
        if (isShown || !Active) return;
        isShown = true;
        Stage.Screen.Surprise(); // who hurries has not seen it yet
        gift.Active = false;
        AudioManager.Instance.TaskSuccess();
        glory.ScaleTo(1, RewardSeconds, Ease.OutBack);
        reward.ScaleTo(1, RewardSeconds, Ease.OutBack);
    }

    /// <summary>A press shows the reward at once; the next one goes on.</summary>
    private void GoOn()
    {
        if (isShown) UIManager.Close<MilstoneRewardPanel>();
        else ShowReward();
    }
}
