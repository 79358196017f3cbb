namespace Game;

// What was earned floats up from where it was earned.
public sealed partial class SceneCanvas
{
    private const float RiseSeconds = 1.6f;

    /// <summary>An amount at a point of the world, with how many times it counted.</summary>
    public void ShowMoneyText(Vector3 pos, string money, float sp2 = 1, bool isShowCoin = false) => Rise(new Sign
    {
        At = pos,
        Layout = Row(gap: 8),
        Children =
        [
            new Image(Icons.Coin) { OwnSize = new(52, 52), Active = isShowCoin },
            new Text("+" + money, Styles.Money),
            new Text($"X{sp2}", Styles.Times) { Active = sp2 > 1 },
        ],
    });

    private void Rise(Sign text)
    {
        moneyTexts.Add(text);
        text.MoveTo(text.Position + 3 * Vector3.UnitY, 0.7f * RiseSeconds);
        text.ScaleTo(0.014f, 0.5f * RiseSeconds);
        Delay(RiseSeconds, text.Destroy);
    }
}
