namespace Game;

/// <summary>The player's progress over all worlds. Every level bought gives experience, and enough of it a star level.</summary>
public sealed partial class StarLevelManager : SingleInstance<StarLevelManager>
{
    private const int Unknown = -1, Plenty = 100;

    // Where older versions kept the level.
    private static readonly Saved<int> Star1 = new("Star1", Unknown);

    // 0 until the start-up has come to it.
    private int level;

    /// <summary>What buildings ask for. While a developer raises them by a tap, none asks for more than there is.</summary>
    public int curStarLevel => GM.oneKeyUpgrade ? Math.Max(level, Plenty) : level;

    private static StarLevelData[] Rows => G.dc.gd.starLevels;
    private static int Experience => G.dc.GetItemInt(G.STAREXP);

    private int Need => Math.Max(Rows[Math.Clamp(GetStarLevel() - 1, 0, Rows.Length - 1)].LvUpExp, 1);

    public override void Init()
    {
        if (Star1.Value != Unknown) (Keys.Star.Value, Star1.Value) = (Star1.Value, Unknown);
        SavedLevels.Settle(Keys.Star.Name, missing: 1, GetMaxLevel());
        level = GetStarLevel();
        if (StarReward.Value == Unknown) StarReward.Value = level;
        Hear<ResourceGained>(gain =>
        {
            if (gain.Type == ResourcesType.StarEXP) UpdateSceneLevel();
        });
        if (StarReward.Value != level) Listen(GameManager.InitFinishAction, () => UIManager.Greet<StarRewardPlane>());
    }

    public int GetMaxLevel() => Rows[^1].Level;
    public bool IsMaxLevel() => GetStarLevel() >= GetMaxLevel();
    public int GetStarLevel() => level > 0 ? level : Math.Clamp(Keys.Star.Value, 1, GetMaxLevel());

    /// <summary>The same, but event worlds take the saved level as it is.</summary>
    public int NowStarLevel() => GameManager.Kind.IsEvent ? Keys.Star.Value : GetStarLevel();

    /// <summary>The experience that the next level asks for.</summary>
    public Currency GetCurMaxExp() => new(Need);

    /// <summary>How much of it there is, from 0 to 1.</summary>
    public float GetSceneProgress() => IsMaxLevel() ? 1 : Math.Clamp((float)Experience / Need, 0, 1);

    /// <summary>Rises as many levels as the experience pays for. What is left over stays.</summary>
    private void UpdateSceneLevel()
    {
        int spent = 0, held = Experience;
        while (!IsMaxLevel() && held - spent >= Need)
        {
            spent += Need;
            Keys.Star.Value = ++level;
        }
        if (spent == 0) return;
        G.dc.UseItem(G.STAREXP, new Currency(spent));
        if (AdsManager.Instance.isUnlockInterstitial) MainUI.SetInterstitialTimes();
        ShowRewardPlane();
        Tell(new StarLevelReached(level));
    }
}
