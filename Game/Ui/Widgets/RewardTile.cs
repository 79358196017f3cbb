namespace Game;

public enum RewardState
{
    /// <summary>The player is on his way to it.</summary>
    Ahead,

    /// <summary>The reward can be taken.</summary>
    Ready,
    Taken,

    /// <summary>Something else has to be bought or reached first.</summary>
    Locked,
}

/// <summary>A reward and how near it is. It is blue while it is ahead; one that can be taken is gold and hops, and answers a press.</summary>
public class RewardTile : Tile
{
    private readonly Func<RewardState> state;

    public RewardTile(ResData reward, Func<RewardState> state, Action? take = null)
        : this(Icons.Of(reward.eType), () => Texts.Amount(reward.eType, reward.GetCurrency()), state, take) =>
        Meaning = () => Texts.NameOf(reward.eType);

    /// <summary>A reward with a picture of its own, which the wallet does not know.</summary>
    public RewardTile(Picture picture, Func<Phrase> amount, Func<RewardState> state, Action? take = null) : base(picture, amount, Styles.Amount)
    {
        this.state = state;
        Look = () => state() switch
        {
            RewardState.Ready => Skins.ChosenTile,
            RewardState.Taken => Skins.TakenTile,
            RewardState.Locked => Skins.LockedTile,
            _ => Skins.Tile,
        };
        Clicked = () =>
        {
            if (state() == RewardState.Locked) Unlock?.Invoke();
            if (state() != RewardState.Ready) return;
            take?.Invoke();
            AudioManager.Instance.Pick(); // unless what it was has a sound of its own
        };
        Children =
        [
            new Image(Icons.Check) { Place = Centre(0, 2, 72, 72), IsGhost = true, ShownIf = () => state() == RewardState.Taken },
            new Image(Icons.ShutPadlock) { Place = TopRight(-8, -10, 42, 42), IsGhost = true, ShownIf = () => state() == RewardState.Locked },
        ];
    }

    /// <summary>Leads a player who presses it to what has to be bought first.</summary>
    public Action? Unlock { private get; init; }

    /// <summary>Rewards can be taken one after another as quickly as one likes.</summary>
    public override object? Deed => state() is RewardState.Ready or RewardState.Taken ? RewardState.Ready : this;

    protected override void OnRead()
    {
        base.OnRead();
        Content.Opacity = state() == RewardState.Taken ? 0.35f : 1;
    }

    protected override void OnUpdate() => Content.HopWhile(state() == RewardState.Ready);
}
