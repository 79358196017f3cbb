namespace Game;

/// <summary>Who the player is to others.</summary>
public sealed class UserInfoManager : SingleInstance<UserInfoManager>
{
    private static readonly Saved<string> id = new("brix_user_id", ""), name = new("brix_user_name", "#85587");
    private static readonly Saved<int> head = new("brix_user_head", 1);

    private string? guest;

    public UserInfoManager() => Node.Survives = true;

    /// <summary>The id that the server gave, until then one made up for this run.</summary>
    public string UserID => id.Value.Length > 0 ? id.Value : guest ??= $"d{Stage.Clock.Local.Ticks}";

    public string UserName => name.Value;

    /// <summary>The picture he shows himself with.</summary>
    public int UserIconId => head.Value;

    public void SetNewUserID(string id) => UserInfoManager.id.Value = id;
    public void SetNewUserName(string name) => UserInfoManager.name.Value = name;
    public void SetNewUserHead(int id) => head.Value = id;

    /// <summary>The server has granted a new name.</summary>
    public void ResponseChangeInfo(string newName, int icon) => SetNewUserName(newName);

    public void ResponseChangeInfoError() => Stage.Log.Info("The server has refused the new name");
}
