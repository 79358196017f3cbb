namespace Game;

// What people show over their heads.
public partial class Character
{
    /// <summary>The sign it holds, seen or not.</summary>
    public EmojiSign? emoji { get; private set; }

    /// <summary>Shows a sign, for <paramref name="time"/> seconds when <paramref name="NeedHide"/>; -1 is the usual time.</summary>
    public void ShowEmoji(EmojiType emojiType, bool NeedHide = true, float time = -1) { }

    /// <summary>Shows one sign of a group by chance.</summary>
    public void ShowEmoji(EmojiGroupType emojiType, bool NeedHide = true, float time = -1) => ShowEmoji(Emoji.GetRandomEmoji(emojiType), NeedHide, time);

    public void HideEmoji() { }
}
