namespace Game;

/// <summary>A sign over somebody's head.</summary>
public sealed class EmojiSign : Sign;

/// <summary>Keeps the signs that people show over their heads.</summary>
public sealed class Emoji : SingleInstance<Emoji>
{
    private static readonly EmojiType[][] Groups =
    [
        [EmojiType.Happy, EmojiType.Grinning, EmojiType.Smiling, EmojiType.Partying],
        [EmojiType.Angry, EmojiType.Slightly],
        [EmojiType.Sleep, EmojiType.Yawning],
        [EmojiType.ColdFace, EmojiType.Fearful],
        [EmojiType.ColdFace, EmojiType.Fearful, EmojiType.Fallill],
        [EmojiType.Pill, EmojiType.Syringe, EmojiType.Stethoscope],
        [EmojiType.NeedVipBed],
        [EmojiType.Eat_1, EmojiType.Eat_2],
        [EmojiType.Treified_1, EmojiType.Treified_2],
        [EmojiType.KnifeTable, EmojiType.KnifeTable, EmojiType.Knife],
        [EmojiType.LiveHouseRunOut_1, EmojiType.LiveHouseRunOut_2],
    ];

    public static EmojiType GetRandomEmoji(EmojiGroupType GroupType) => Stage.Current.Random.GetItems(Groups[(int)GroupType], 1)[0];
}
