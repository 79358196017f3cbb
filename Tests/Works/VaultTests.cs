using Engine;
using Game;

namespace Tests;

public sealed class VaultTests
{
    private const int Level = 2, Capacity = 10, Period = 180;

    private static int Coins => G.dc.GetItemInt("Coin");

    // The coins that were in it, the seconds away, and what is in it as soon as the game is back.
    [Theory]
    [InlineData(0, 450, 2)]
    [InlineData(3, 120, 3)]
    [InlineData(3, 100_000, Capacity)]
    [InlineData(Capacity, 100_000, Capacity)]
    public void Coins_come_while_the_game_is_closed_until_the_vault_is_full(int before, int away, int after)
    {
        var (stage, vault) = Open(before, away);
        Assert.Equal((after, after == Capacity), (vault.NowNumber, vault.IsFull));
        stage.Play(Period + 1);
        Assert.Equal(Math.Min(after + 1, Capacity), vault.NowNumber);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Whoever_is_to_buy_a_decoration_is_sent_to_the_vaults_first()
    {
        _ = new House();
        foreach (int building in (int[])[BuildUnitId.Reception, BuildUnitId.Library, BuildUnitId.MedicalRoom])
            while (House.Upgrades.GetBuildLevel(building) < 2) House.Upgrades.BuildingDic[building].UpgradeBuilding();
        foreach (int vault in (int[])[BuildUnitId.MedicalRoomCoinDecoration, BuildUnitId.LibraryCoinDecoration])
        {
            Assert.Equal(vault, House.Upgrades.GetUnlockGoldUnitId());
            House.Upgrades.UnitDic[vault].Upgrade();
        }
    }

    [Fact]
    public void A_press_on_it_or_its_sign_pays_what_is_in_it_once_and_it_fills_again()
    {
        var (stage, vault) = Open(Capacity, away: 0);
        stage.Play(2 * Period);
        int before = Coins;
        stage.Screen.Tap(vault.Node.Find<VaultSign>()!.Node.Find<Image>()!.ScreenPoint);
        Assert.False(vault.Tap());
        Assert.Equal((Capacity, 0, 1), (Coins - before, vault.NowNumber, Keys.TipsCollected.Value));
        stage.Play(Period + 1);
        Assert.Equal(1, vault.NowNumber);
    }

    [Fact]
    public void A_press_that_closes_a_panel_beside_its_sign_takes_nothing_out_of_it()
    {
        var (stage, vault) = Open(Capacity, away: 0);
        stage.Play(seconds: 1);
        bool isClosed = false;
        stage.Screen.Node.Add(new Surroundings(() => isClosed = true) { Place = Place.Fill() });
        var sign = vault.Node.Find<VaultSign>()!.Node.Find<Image>()!.ScreenPoint;
        stage.Input.Move(sign);
        stage.Screen.Tap(sign);
        Assert.Equal((true, Capacity), (isClosed, vault.NowNumber));
    }

    [Fact]
    public void A_full_vault_asks_to_be_emptied_even_when_the_home_screen_comes_late()
    {
        var (stage, vault) = Open(Capacity, away: 0);
        stage.Play(seconds: 5);
        var hud = UIManager.Get<MainPanel>();
        GameManager.Instance.mainUI = hud;
        UIManager.Instance.ShowHome(hud);
        hud.Init();
        hud.UnlockMainUI(nameof(ButtonTips.TipsType.MedicalVaultTips));
        stage.Play(seconds: 2);
        Assert.True(ButtonTips.HaveQueue(ButtonTips.TipsType.MedicalVaultTips));

        vault.Tap();
        stage.Play(seconds: 2);
        Assert.False(ButtonTips.HaveQueue(ButtonTips.TipsType.MedicalVaultTips));
    }

    [Fact]
    public void A_player_who_is_not_in_the_group_with_vaults_has_none()
    {
        var (stage, vault) = Open(before: 3, away: 10_000, group: 11);
        stage.Play(Period + 1);
        Assert.Equal((false, 3), (vault.Active, vault.NowNumber));
    }

    private static (Stage, CoinVault) Open(int before, int away, int group = 12)
    {
        var room = new MedicalRoom();
        var village = new Village([room], (BuildUnitId.MedicalRoom, 1));
        AbTest.Instance.ForceSetABValue(AbData.Coin_decoration, group);
        village.Stage.Saves.Set("MedicalCoin2", before);
        village.Stage.Saves.Set("MedicalCoinTime2", $"{GameTimeManager.GetNowTimeStamp() - away}");
        UpgradeManager.Instance.UnitDic[BuildUnitId.MedicalRoomCoinDecoration].UpgradeToLevel(Level);
        return (village.Stage, room.Node.Find<CoinVault>()!);
    }
}
