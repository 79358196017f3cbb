namespace Game;

/// <summary>Where tips pop up. Each stands in an element that carries the name of its kind and is unlocked by it.</summary>
public sealed class TipRow : MainUITag
{
    public TipRow() : base("ButtonTips")
    {
        var times = G.dc.gd.baseData;
        Layout = Row();
        Children =
        [
            Tip(ButtonTips.TipsType.VaultIncomeTips, Icons.Vault, times.ButtonTipDelayTime_VaultIncome),
            Tip(ButtonTips.TipsType.CollectionTips, Icons.Lens, times.ButtonTipDelayTime_CollectionItem),
            Tip(ButtonTips.TipsType.RefurbishTips, Icons.Hammer),
            Tip(ButtonTips.TipsType.UnlockBuildTips, Icons.Padlock),
            Tip(ButtonTips.TipsType.RatTips, Icons.Rat),
            Tip(ButtonTips.TipsType.LibraryVaultTips, Icons.Album, times.ButtonTipDelayTime_LibraryVault),
            Tip(ButtonTips.TipsType.MedicalVaultTips, Icons.Remedy),
        ];
    }

    private static MainUITag Tip(ButtonTips.TipsType type, Icon icon, float delay = 0) => new(type.ToString())
    {
        IsUnlock = false,
        Layout = Column(padding: new(4, 0, 4, 0)),
        Children = [new ButtonTips(type, icon) { DelayShowTime = delay }],
    };
}
