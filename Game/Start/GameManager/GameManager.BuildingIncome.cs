namespace Game;

// What buildings earn goes into the wallet at once and floats up over the place where it was earned.
public sealed partial class GameManager
{
    private const float Legible = 20; // seen from farther away, what forty nuns make would only cover their houses

    public void BuildAddMoney(Currency currency, Vector3 pos, string channel)
    {
        Wallet.Add(ResourcesType.Money, currency, channel, isScene: true);
        EffectManager.Instance.GetBuildMoneyExp(pos);
        int markup = GetIncomeMarkup();
        if (markup > 1) SceneCanvas.Instance.ShowX2Ani(pos, isX4: markup == 4);
        SceneCanvas.Instance.ShowMoneyText(pos, currency.GetValueOmit());
    }

    public void BuildAddCoin(Currency currency, Vector3 pos, string channel)
    {
        Wallet.Add(ResourcesType.Coin, currency, channel, isScene: true);
        EffectManager.Instance.GetBuildCoinExp(pos);
        SceneCanvas.Instance.ShowMoneyText(pos, currency.GetValueOmit(), isShowCoin: true);
    }

    /// <summary>A batch that an event building has made, and what its director has learnt from it.</summary>
    public void ActivityBuildAdd(EventCreateConsumeData data, Vector3 pos, string channel)
    {
        var building = EventUpgradeMgr.Instance.BuildingDic[data.BuildId];
        var (goods, experience) = (building.GetCreateNumber(), building.GetDirectorExp());
        Wallet.Add(building.CreateType, goods, channel, isScene: true);
        Wallet.Add(ResourcesType.ActivityDirectorExp, experience, channel, isScene: true);
        if (CameraManager.Instance.GetCameraSize() > Legible) return;
        SceneCanvas.Instance.ShowActivityMoneyText(pos, goods.GetValueOmit(), experience.GetValueOmit(), building.CreateType);
    }

    /// <summary>Money that is earned in an event, whose bought building doubles what the others earn.</summary>
    public void ActivityBuildAddMoney(Currency currency, Vector3 pos, string channel)
    {
        Wallet.Add(ResourcesType.Money, currency, channel, isScene: true);
        EffectManager.Instance.GetBuildMoneyExp(pos);
        SceneCanvas.Instance.ShowMoneyText(pos, currency.GetValueOmit(), EventIAPBuildMgr.Instance.IsDouble ? 2 : 1);
    }
}
