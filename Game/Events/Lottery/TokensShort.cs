namespace Game;

/// <summary>There are too few tokens for a draw, golden ones included. Here is where to get some.</summary>
public sealed class TokensShort : Card
{
    private readonly Action close;

    public TokensShort(Action close) : base(Texts.TokensMissing, close)
    {
        this.close = close;
        var shop = ShopManager.Instance.lstEventSceneRes;
        var sister = Showcase.Bust(CharacterType.Nun, motion: "Talk3");
        sister.Place = BottomLeft(6, 0, 190, 166);
        Place = Centre(0, 20, 640);
        Children =
        [
            new Widget
            {
                Place = Wide(166),
                Children = [sister, new Text(Texts.NothingOnCredit, Styles.Speech) { Place = Fill(204, 10, 16, 10), Align = Align.Left, Wraps = true }],
            },
            new Widget
            {
                Place = Wide(250),
                Layout = Shares(gap: 18),
                Children = [.. ShopShelves.Tokens(shop[0], shop[1]), new ProductCard(shop[2])],
            },
            new GreenButton(Texts.Missions, UIManager.Open<ActMissionPanel>, Icons.Mission) { OwnSize = new(300, 84) },
        ];
    }

    // What has been taken here can be enough.
    protected override void OnUpdate()
    {
        if (LotteryMgr.Instance.CanPay) close();
    }
}
