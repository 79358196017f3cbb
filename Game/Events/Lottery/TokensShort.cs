namespace Game;

/// <summary>There are too few tokens for a draw, golden ones included. Here is where to get some.</summary>
public sealed class TokensShort : Card
{
    private readonly Action close;

    public TokensShort(Action close) : base(Texts.TokensMissing, close)
    {
        this.close = close;
        var shop = ShopManager.Instance.lstEventSceneRes;
        Place = Centre(0, 20, 640);
        Children =
        [
            new SisterSays(Texts.NothingOnCredit),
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
