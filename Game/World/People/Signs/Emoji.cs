namespace Game;

/// <summary>A bubble with a sign, which stays over the head of the one who shows it.</summary>
public sealed class EmojiSign : Sign
{
    private const float Height = 2.25f;

    private readonly Image content;

    public EmojiSign() =>
        Children = [new Image(Skins.Bubble) { OwnSize = new(84, 84), Children = [content = new Image(Icons.Of(default)) { Place = Fill(13) }] }];

    /// <summary>Who shows it.</summary>
    public Character? Owner { get; set; }

    public EmojiType Type
    {
        get;
        set
        {
            field = value;
            content.Picture = Icons.Of(value);
        }
    }

    // Late, when everybody has moved.
    protected override void OnLateUpdate()
    {
        if (!Owner.Exists()) return;
        Position = Owner.BodyPosition + Height * Vector3.UnitY;
        Opacity = Owner.Node.IsLive ? 1 : 0;
    }
}

/// <summary>Keeps the signs that people show over their heads.</summary>
public sealed class Emoji : SingleInstance<Emoji>
{
    private const float ScaleShown = 0.01f, PopSeconds = 0.2f;

    private static readonly EmojiType[][] Groups =
    [
        [EmojiType.Happy, EmojiType.Grinning, EmojiType.Smiling, EmojiType.Partying],
        [EmojiType.Angry, EmojiType.Slightly],
        [EmojiType.Sleep, EmojiType.Yawning],
        [EmojiType.ColdFace, EmojiType.Fearful],
        [EmojiType.ColdFace, EmojiType.Fearful, EmojiType.FallIll],
        [EmojiType.Pill, EmojiType.Syringe, EmojiType.Stethoscope],
        [EmojiType.NeedVipBed],
        [EmojiType.Eat_1, EmojiType.Eat_2],
        [EmojiType.Terrified_1, EmojiType.Terrified_2],
        [EmojiType.KnifeTable, EmojiType.KnifeTable, EmojiType.Knife],
        [EmojiType.LiveHouseRunOut_1, EmojiType.LiveHouseRunOut_2],
    ];

    private readonly Stack<EmojiSign> idle = [];

    public static EmojiType GetRandomEmoji(EmojiGroupType group) => Stage.Current.Random.GetItems(Groups[(int)group], 1)[0];

    /// <summary>A sign over <paramref name="owner"/>, until it is given back.</summary>
    public EmojiSign GetEmoji(Character owner, EmojiType emojiType)
    {
        if (!idle.TryPop(out var sign)) SceneCanvas.Instance.Emojis.Add(sign = new EmojiSign());
        (sign.Owner, sign.Type, sign.Active) = (owner, emojiType, true);
        sign.Node.Scale = 0;
        sign.ScaleTo(ScaleShown, PopSeconds, Ease.OutBack);
        return sign;
    }

    /// <summary>Shrinks it and takes it back.</summary>
    public void HideEmoji(EmojiSign sign) => sign.ScaleTo(0, PopSeconds).Then(() =>
    {
        (sign.Owner, sign.Active) = (null, false);
        idle.Push(sign);
    });
}
