namespace Game;

// What people show over their heads.
public partial class Character
{
    private const float UsualTime = -1, LatestSign = 1.5f;

    private Wait? hiding, repeating;

    /// <summary>The sign it shows.</summary>
    public EmojiSign? emoji { get; private set; }

    /// <summary>Shows a sign, for <paramref name="time"/> seconds when <paramref name="isBrief"/>, else until somebody hides it.</summary>
    public void ShowEmoji(EmojiType emojiType, bool isBrief = true, float time = UsualTime)
    {
        if (isReleased || IsDestroyed) return;
        if (emoji is null) emoji = Emoji.Instance.GetEmoji(this, emojiType);
        else emoji.Type = emojiType;
        if (!isBrief) return;
        hiding?.Stop();
        hiding = Run(HideLater(time == UsualTime ? G.dc.gd.emojiConfig.time : time));
    }

    /// <summary>Shows one sign of a group.</summary>
    public void ShowEmoji(EmojiGroupType emojiType, bool isBrief = true, float time = UsualTime) => ShowEmoji(Emoji.GetRandomEmoji(emojiType), isBrief, time);

    /// <summary>Shows a mood a moment later, so that a family does not do it all at once.</summary>
    public void QueueShowEmoji(EmojiType emojiType, bool isBrief = true, float time = UsualTime) =>
        Delay(LatestSign * Stage.Random.NextSingle(), () => ShowEmoji(emojiType, isBrief, time));

    /// <inheritdoc cref="QueueShowEmoji(EmojiType, bool, float)"/>
    public void QueueShowEmoji(EmojiGroupType emojiType, bool isBrief = true, float time = UsualTime) =>
        QueueShowEmoji(Emoji.GetRandomEmoji(emojiType), isBrief, time);

    /// <summary>All followers show the same sign of a group, and this person too when <paramref name="withLeader"/>.</summary>
    public void ClistShowEmoji(EmojiGroupType emojiType, float seconds, bool withLeader)
    {
        var sign = Emoji.GetRandomEmoji(emojiType);
        foreach (var member in withLeader ? GetClistIncludeMyself() : CList) member.ShowEmoji(sign, true, seconds);
    }

    /// <summary>Lets all followers show signs again and again, <paramref name="minS"/> to <paramref name="maxS"/> seconds apart.</summary>
    public void StarRepeatShowEmoji(EmojiGroupType emojiType, float seconds, float minS, float maxS, bool withLeader)
    {
        repeating?.Stop();
        repeating = Run(Repeat());

        async Routine Repeat()
        {
            while (true)
            {
                ClistShowEmoji(emojiType, seconds, withLeader);
                await Seconds(float.Lerp(minS, maxS, Stage.Random.NextSingle()));
            }
        }
    }

    public void StopRepeatShowEmoji()
    {
        if (repeating is not { IsOver: false }) return;
        repeating.Stop();
        foreach (var follower in CList) follower.HideEmoji();
    }

    public void HideEmoji()
    {
        hiding?.Stop();
        if (emoji is null) return;
        Emoji.Instance.HideEmoji(emoji);
        emoji = null;
    }

    private async Routine HideLater(float seconds)
    {
        await Seconds(seconds);
        HideEmoji();
    }
}
