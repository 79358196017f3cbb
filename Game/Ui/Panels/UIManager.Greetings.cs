namespace Game;

// Several features want to greet a player who comes back. Their popups wait until the world has started, then come one at a time.
public sealed partial class UIManager
{
    // In the order in which they are shown.
    private readonly Dictionary<string, Action?> _cachedRequests = new()
    {
        [UIName.AllPackPanel] = null, [UIName.AllinOnePanel] = null, [UIName.DailyLogin] = null,
        [UIName.DailyLoginPanel] = null, [UIName.OfflinePanel] = null, [UIName.EventOfflinePanel] = null,
    };

    private readonly Dictionary<string, Action> _map = [];
    private bool _isDispatching;

    /// <summary>Shows a popup now, or in its turn while the world starts.</summary>
    public void TryShowPopup(string panelName, Action show)
    {
        if (!GameManager.Instance.isFreshEnter) show();
        else if (_cachedRequests.ContainsKey(panelName)) _cachedRequests[panelName] = show;
        else
        {
            Stage.Log.Error($"{panelName} is no greeting and is shown while the world still starts.");
            show();
        }
    }

    /// <summary>Waits for the world to have started and lets the greetings in.</summary>
    public void InitStartShow() => Run(WaitForStart());

    protected override void OnStart() => InitStartShow();

    public void StartDispatch()
    {
        if (!_isDispatching) Run(Dispatch());
    }

    public void ListenOnce(string popupId, Action closed) => _map[popupId] = closed;

    /// <summary>A greeting reports that it has been closed.</summary>
    public void NotifyClose(string popupId)
    {
        if (_map.Remove(popupId, out var closed)) closed();
    }

    private async Routine WaitForStart()
    {
        await Until(() => !GameManager.Instance.isFreshEnter);
        StartDispatch();
    }

    private async Routine Dispatch()
    {
        _isDispatching = true;
        foreach (var (name, show) in _cachedRequests.ToArray())
        {
            if (show is null) continue;
            var closed = new Wait(this);
            ListenOnce(name, closed.Complete);
            show();
            await closed;
        }
        _cachedRequests.Clear();
        _map.Clear();
        _isDispatching = false;
    }
}
