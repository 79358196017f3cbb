namespace Game;

// A new name is the server's to grant. It is paid for when it is granted, even if that takes its time.
public sealed partial class UserInfoManager
{
    public const int ShortestName = 2, LongestName = 24;

    private const float Patience = 10;

    private static readonly Saved<int> freeChanges = new("use_free_change_name", 0);

    private readonly HashSet<string> asked = []; // and not granted yet
    private bool isAnswered = true;

    public static ResData ChangeCost => G.dc.gd.userConfig.changeCost;

    /// <summary>The next new name costs nothing.</summary>
    public bool IsFreeChange => freeChanges.Value < G.dc.gd.userConfig.freeChange;

    /// <summary>Asks for a new name, and comes back when it has been granted or is not to be had. The player is told why.</summary>
    public async Routine ConfirmChangeName(string newName)
    {
        newName = newName.Trim();
        if (newName.Length is < ShortestName or > LongestName) ToastManager.Show(Texts.NameLength(ShortestName, LongestName));
        else if (newName == UserName) ToastManager.Show(Texts.SameName());
        else if (!IsFreeChange && !G.dc.HasEnoughItems(ChangeCost.type, ChangeCost.GetCurrency())) ToastManager.ShowNoEnoughtToast(ChangeCost.eType);
        else if (!ClientManager.Instance.TryChangUserInfo(newName, UserIconId)) ToastManager.Show(Texts.NoServerForName());
        else await Answer(newName);
    }

    /// <summary>The server has granted a new name.</summary>
    public void ResponseChangeInfo(string newName, int icon)
    {
        bool isAskedFor = asked.Remove(newName); // an answer can come twice, and long after the next question
        isAnswered = true;
        isHeadUnsent.Value &= icon != UserIconId;
        if (newName == UserName) return;
        if (isAskedFor) Pay();
        SetNewUserName(newName);
        ToastManager.Show(Texts.NewName());
    }

    public void ResponseChangeInfoError()
    {
        isAnswered = true;
        asked.Clear();
        ToastManager.Show(Texts.NameRefused());
    }

    private void Pay()
    {
        if (IsFreeChange) freeChanges.Value++;
        else if (!Wallet.Pay(ChangeCost.eType, ChangeCost.GetCurrency(), "UserChangeName"))
            Stage.Log.Warn("A new name could not be paid for, and is given all the same."); // the money has been spent while the server thought about it
    }

    private async Routine Answer(string newName)
    {
        asked.Add(newName);
        isAnswered = false;
        double end = Stage.Clock.Real.Now + Patience;
        await Until(() => isAnswered || !ClientManager.Instance.isLoginServer || Stage.Clock.Real.Now > end);
        if (!isAnswered) ToastManager.Show(Texts.NoServerForName());
    }
}
