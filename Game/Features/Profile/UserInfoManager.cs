namespace Game;

/// <summary>Who the player is to others. He has no name, only an id.</summary>
public sealed class UserInfoManager : SingleInstance<UserInfoManager>
{
    private static readonly Saved<string> id = new("brix_user_id", "");

    private string? guest;

    public UserInfoManager() => Node.Survives = true;

    /// <summary>The id that the server gave, until then one made up for this run.</summary>
    public string UserID => id.Value.Length > 0 ? id.Value : guest ??= $"d{Stage.Clock.Local.Ticks}";
}
