namespace Game;

// What was earned floats up from where it was earned, and what counts more says so.
public sealed partial class SceneCanvas
{
    private const string Amounts = "ActiveMoneyText";
    private const float RiseSeconds = 1.6f;

    /// <summary>An amount at a point of the world, with how many times it counted.</summary>
    public void ShowMoneyText(Vector3 pos, string money, float sp2 = 1, bool isShowCoin = false) =>
        Rise(sign => sign.Say(pos, isShowCoin ? Icons.Coin : null, money, sp2));

    /// <summary>What an event building has made, and the experience it gave.</summary>
    public void ShowActivityMoneyText(Vector3 pos, string money, string exp, ResourcesType type) =>
        Rise(sign => sign.Say(pos, Icons.Of(type), money, 1, Icons.Of(ResourcesType.ActivityDirectorExp), exp));

    /// <summary>A badge beside an income that is being paid twice or four times.</summary>
    public void ShowX2Ani(Vector3 pos, bool isX4) =>
        Run(FlyBy(doubled, pos + new Vector3(1.5f, 0.5f, 0), new Text(isX4 ? "x4" : "x2", Styles.Times)));

    public void ShowX4Ani(Vector3 pos) => ShowX2Ani(pos, isX4: true);

    /// <summary>What a good deed weighs for the mayor.</summary>
    public void ShowMunicipalProgress(Vector3 pos, float value) => Run(FlyBy(municipal, pos + new Vector3(3, 2, 4),
        new Image(Icons.Municipal) { OwnSize = new(56, 56) }, new Text($"{value}", Styles.Money)));

    private void Rise(Action<AmountSign> say)
    {
        var pools = PoolManager.Instance;
        pools.CreateObjectPool(Amounts, static () => new AmountSign());
        var sign = pools.GetGameObject(Amounts, moneyTexts, RiseSeconds)!.Find<AmountSign>()!;
        say(sign);
        _ = sign.MoveTo(sign.Position + 3 * Vector3.UnitY, 0.7f * RiseSeconds);
        _ = sign.ScaleTo(0.014f, 0.5f * RiseSeconds);
    }

    private async Routine FlyBy(Node group, Vector3 pos, params Widget[] parts)
    {
        var sign = group.Add(new Sign { At = pos, Opacity = 0, Layout = Row(gap: 6), Children = [.. parts.Select(part => part.Node)] });
        _ = sign.FadeTo(1, 0.1f);
        await sign.MoveTo(pos + 1.3f * Vector3.UnitY, 0.5f);
        await Seconds(0.2f);
        _ = sign.FadeTo(0, 0.5f);
        await sign.MoveTo(pos + 2 * Vector3.UnitY, 0.5f);
        sign.Destroy();
    }
}
