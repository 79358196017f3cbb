namespace Game;

/// <summary>Who the player is to others: his name, his face, and the trophies on his card.</summary>
public sealed partial class UserInfoManager : SingleInstance<UserInfoManager>
{
    private const char Between = '|';

    private static readonly Saved<string> id = new("brix_user_id", ""), name = new("brix_user_name", "#85587"), honours = new("user_honor_setting", "");
    private static readonly Saved<int> head = new("brix_user_head", 1);
    private static readonly Saved<bool> isHeadUnsent = new("user_head_unsent", false);

    private string? guest;

    public UserInfoManager() => Node.Survives = true;

    /// <summary>The id that the server gave, until then one made up for this run.</summary>
    public string UserID => id.Value.Length > 0 ? id.Value : guest ??= $"d{Stage.Clock.Local.Ticks}";

    public string UserName => name.Value;

    /// <summary>The save knows his name. One that has lost it learns it from the server.</summary>
    public bool IsNamed => PlayerPrefsDictionary.HasKey(name.Name);

    /// <summary>The head he shows himself with, see <see cref="HeadIcons"/>.</summary>
    public int UserIconId => head.Value;

    /// <summary>The server does not know the head yet. It learns it with the next new name.</summary>
    public bool IsHeadUnsent => isHeadUnsent.Value;

    /// <summary>The ids of the trophies on his card, in their order.</summary>
    public IEnumerable<int> Honours
    {
        get => honours.Value.Split(Between).Select(static part => int.TryParse(part, out int honour) ? honour : 0).Where(static honour => honour > 0);
        set => honours.Value = string.Join(Between, value);
    }

    public void SetNewUserID(string id) => UserInfoManager.id.Value = id;
    public void SetNewUserName(string name) => UserInfoManager.name.Value = name;
    public void SetNewUserHead(int id) => head.Value = id;

    /// <summary>The player has chosen another head.</summary>
    public void ChangeUserIcon(int id)
    {
        if (id == UserIconId) return;
        SetNewUserHead(id);
        isHeadUnsent.Value = true;
        ToastManager.Show(Texts.NewHead());
    }
}
