namespace Game;

/// <summary>
/// Coins come into it by themselves, one after the other, until it is full; also while the game is closed. A tap collects them.
/// Only some players have vaults.
/// </summary>
public sealed class CoinVault : Component, ITappable
{
    private readonly int unit;
    private readonly string name;
    private readonly ButtonTips.TipsType tip;
    private long lastCoin;
    private int seconds = -1;

    /// <summary>The coins are saved under <paramref name="name"/>; <paramref name="tip"/> says when it is full.</summary>
    public CoinVault(int unit, string name, ButtonTips.TipsType tip)
    {
        (this.unit, this.name, this.tip) = (unit, name, tip);
        Active = false;
        Node.Attach(new Collider(new(1.5f, 2, 1.5f)));
        Children = [new VaultSign(this) { At = 2.5f * Vector3.UnitY }];
    }

    /// <summary>Whether this player has vaults.</summary>
    public static bool IsOpenCross => AbTest.IsBTest(AbData.Coin_decoration);

    /// <summary>Coins in it.</summary>
    public int NowNumber { get => Coins.Value; private set => Coins.Value = value; }

    /// <summary>How many fill it.</summary>
    public int MaxLimit => (int)UpgradeManager.Instance.GetUnitEffect(unit);

    public bool IsFull => NowNumber >= MaxLimit;

    /// <summary>How much of it is full.</summary>
    public float Filled => IsFull ? 1 : (float)NowNumber / MaxLimit;

    /// <summary>How much of the time until the next coin has passed.</summary>
    public float Progress => IsFull ? 1 : Math.Max(seconds, 0) / Period;

    private static long Now => GameTimeManager.GetNowTimeStamp();
    private static float Period => G.dc.gsd.sceneBase.LibraryCoinTime;

    private Saved<int> Coins => field ??= new($"{name}{GameManager.Instance.WorldId}", 0);

    /// <summary>When coins were last counted. What the time since then is worth comes as soon as the game is back.</summary>
    private Saved<string> Counted => field ??= new($"{name}Time{GameManager.Instance.WorldId}", "");

    /// <summary>Opens a vault that has been bought. From now on coins come.</summary>
    public void Open()
    {
        Active = true;
        lastCoin = long.TryParse(Counted.Value, out long saved) ? saved : Now;
        JudgeAdd();
        Listen(GameManager.perSecondUpdataAction, JudgeAdd);
    }

    public bool Tap()
    {
        if (NowNumber == 0) return false;
        RayClickMoney();
        return true;
    }

    /// <summary>The player takes the coins.</summary>
    public void RayClickMoney()
    {
        AudioManager.Instance.GetCoin();
        GameManager.Instance.BuildAddCoin(new Currency(NowNumber), Position + Vector3.UnitY, G.VAULTINCOME);
        (NowNumber, seconds) = (0, 0);
        Counted.Value = $"{Now}";
        ButtonTips.Hide(tip);
        Keys.TipsCollected.Value++;
    }

    // The clock counts the time away; while the game runs a coin also comes after so many of its own seconds, which may pass more quickly.
    private void JudgeAdd()
    {
        long now = Now;
        if (IsFull)
        {
            (lastCoin, seconds) = (now, 0);
            ShowTip(); // every second, since the home screen may have come later than the last coin
        }
        else if ((int)Math.Min((now - lastCoin) / Period, MaxLimit) is var coins and > 0) AddCrossNumber(coins);
        else if (++seconds >= Period) AddCrossNumber(1);
        Counted.Value = $"{now}";
    }

    private void AddCrossNumber(int coins)
    {
        NowNumber = Math.Min(NowNumber + coins, MaxLimit);
        (lastCoin, seconds) = (Now, 0);
    }

    private void ShowTip() => ButtonTips.ShowQueue(tip, () => CameraManager.Instance.LookAt(Position));
}
