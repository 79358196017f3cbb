namespace Net;

/// <summary>Answers one game for as long as it is connected.</summary>
internal sealed class Clerk(Book book, FairCalendar calendar, ServerClock clock)
{
    // Any program on this machine can call, and none is to fill the memory or the disk.
    private const int LongestId = 64, LongestName = 24;

    private Account? player;

    /// <summary>Somebody has logged in.</summary>
    public bool HasPlayer => player is not null;

    public Message[] Answer(Message request) => request switch
    {
        LoginRequest login => [LogIn(login.GuestId ?? "")],
        HearBeat beat => [new HearBeat { ClientTimeTick = beat.ClientTimeTick, ServerTimeTick = clock.Now.Ticks }],
        EventSceneRequest => [new EventSceneResponse { Data = calendar.Read() }],
        UploadScore score when player is not null => [new UploadScoreResponse(), Rank(player, score.EventSceneCode, score.Score ?? "")],
        ChangeUserInfoRequest change when player is not null => [Rename(player, change.NewName ?? "", change.NewIcon)],
        _ => [new ErrorCodeResponse { ErrCode = 1, Desc = $"{request.GetType().Name} has no answer{(player is null ? " before the login" : "")}." }],
    };

    private LoginResponse LogIn(string id)
    {
        var now = clock.Now;
        if (id.Length == 0) id = $"{Random.Shared.Next(10_000_000, 100_000_000)}";
        if (id.Length > LongestId || (book.IsFull && book.Find(id) is null)) return new() { Code = 1 };
        player = book.Keep(book.Find(id) is { } known ? known with { LastLogin = now } : new Account(id, Name: $"#{id}", Icon: 1, now, now));
        return new()
        {
            UserInfo = new() { GuestId = id, CustomId = player.Name, CustomIcon = player.Icon, CreateTime = player.Created.Ticks, LastLoginTime = now.Ticks },
        };
    }

    private RankingResponse Rank(Account player, long fair, string score)
    {
        var rows = Rivals.Rank(fair, calendar.GetProgress(fair), player, score);
        return new() { EventSceneCode = fair, UserRank = rows.First(row => row.GuestId == player.Id), GroupRanks = rows };
    }

    private ChangeUserInfoResponse Rename(Account player, string name, int icon)
    {
        if (string.IsNullOrWhiteSpace(name) || name.Length > LongestName) return new() { Code = 1, UserName = player.Name, UserIcon = player.Icon };
        this.player = book.Keep(player with { Name = name, Icon = icon });
        return new() { UserName = name, UserIcon = icon };
    }
}
