namespace Game;

// One call for each sound.
public sealed partial class AudioManager
{
    /// <summary>Sounds that are asked for by name, such as that of two things becoming one.</summary>
    private static readonly Dictionary<string, Clip> ClipDatas = new()
    {
        ["Lottery1001"] = Sounds.Lottery,
        ["OktoberfestComposite"] = Sounds.Composite,
        ["ChristmasComposite"] = Sounds.Composite,
    };

    public void PlayTheClip(string name)
    {
        if (ClipDatas.TryGetValue(name, out var clip)) PlaySfx(clip);
    }

    public void Tap() => PlaySfx(Sounds.Tap);
    public void Pick() => PlaySfx(Sounds.Pick);
    public void Ring() => PlaySfx(Sounds.Ring);
    public void Star() => PlaySfx(Sounds.Star);
    public void Unlock() => PlaySfx(Sounds.Unlock);
    public void Money() => PlaySfx(Sounds.Money);
    public void Show_UI() => PlaySfx(Sounds.ShowUi);
    public void Close_UI() => PlaySfx(Sounds.CloseUi);
    public void Select_UI() => PlaySfx(Sounds.SelectUi);
    public void DCost_UI() => PlaySfx(Sounds.DiamondCost);
    public void GetCoin() => PlaySfx(Sounds.Coin);
    public void GetDiamond() => PlaySfx(Sounds.Diamond);
    public void PurchaseSuccess() => PlaySfx(Sounds.PurchaseSuccess);
    public void TaskSuccess() => PlaySfx(Sounds.TaskSuccess);
    public void Refuse() => PlaySfx(Sounds.Refusal);
    public void Enlarged() => PlaySfx(Sounds.Enlarged);
    public void StarLevel() => PlaySfx(Sounds.StarLevel);
    public void Money_ScreenInside(Vector3 pos) => PlaySfx_ScreenInside(Sounds.Money, pos);
    public void Rats(Vector3 pos) => PlaySfx_ScreenInside(Sounds.Rat, pos);
}
