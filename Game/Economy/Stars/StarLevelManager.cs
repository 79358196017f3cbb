namespace Game;

/// <summary>The player's progress over all worlds. Every level bought gives experience, and enough of it a star level.</summary>
public sealed partial class StarLevelManager : SingleInstance<StarLevelManager>
{
    private const int Unknown = -1, Plenty = 100;

    // Where older versions kept the level.
    private static readonly Saved<int> Star1 = new("Star1", Unknown);

    /// <summary>
    /// What buildings and units compare with the level they ask for: the player's own, or plenty while a developer raises buildings by a tap.
    /// Everybody else asks <see cref="GetStarLevel"/>.
    /// </summary>
    public int curStarLevel => GM.oneKeyUpgrade ? Math.Max(GetStarLevel(), Plenty) : GetStarLevel();

    private static StarLevelData[] Rows => G.dc.gd.starLevels;
    private static int Experience => G.dc.GetItemInt(G.STAREXP);

    private int Need => Math.Max(Rows[Math.Clamp(GetStarLevel() - 1, 0, Rows.Length - 1)].LvUpExp, 1);

    public override void Init()
    {
        if (Star1.Value != Unknown) (Keys.Star.Value, Star1.Value) = (Star1.Value, Unknown);
        SavedLevels.Settle(Keys.Star.Name, missing: 1, GetMaxLevel());
        if (StarReward.Value == Unknown) StarReward.Value = GetStarLevel();
        Hear<ResourceGained>(gain =>
        {
            if (gain.Type == ResourcesType.StarEXP) UpdateSceneLevel();
        });
        if (HasReward) Listen(GameManager.InitFinishAction, () => UIManager.Greet<StarRewardPlane>());
    }

    public int GetMaxLevel() => Rows[^1].Level;
    public bool IsMaxLevel() => GetStarLevel() >= GetMaxLevel();

    /// <summary>The star level of the player, in every world.</summary>
    public int GetStarLevel() => Math.Clamp(Keys.Star.Value, 1, GetMaxLevel());

    /// <summary>The experience that the next level asks for.</summary>
    public Currency GetCurMaxExp() => new(Need);

    /// <summary>The part of the experience for the next level that the player has, from 0 to 1.</summary>
    public float GetSceneProgress() => IsMaxLevel() ? 1 : Math.Clamp((float)Experience / Need, 0, 1);

    /// <summary>Rises as many levels as the experience pays for. What is left over stays.</summary>
    private void UpdateSceneLevel()
    {
        int spent = 0, held = Experience;
        while (!IsMaxLevel() && held - spent >= Need)
        {
            spent += Need;
            Keys.Star.Value = GetStarLevel() + 1;
        }
        if (spent == 0) return;
        G.dc.UseItem(G.STAREXP, new Currency(spent));
        if (AdsManager.Instance.isUnlockInterstitial) AdsManager.Instance.SetInterstitialTimes();
        ShowRewardPlane();
        Tell(new StarLevelReached(GetStarLevel()));
    }
}
