namespace Game;

/// <summary>How somebody feels who has waited so many seconds. A group stands for one of its signs.</summary>
public sealed record CQueueEmojiData(float Time, EmojiGroupType groupType)
{
    /// <summary>Always this sign instead of one of the group.</summary>
    public EmojiType? emojiType { get; init; }
}

// People who wait long show it, one at a time.
public sealed partial class CQueue
{
    private const int EmojiShowUpdateTime = 4;

    private int shownSeconds;

    /// <summary>People here grow impatient. Vehicles do not.</summary>
    public bool NeedEmoji { get; set; }

    /// <summary>From patient to angry.</summary>
    public IReadOnlyList<CQueueEmojiData> EmojiDatas { get; init; } = [new(30, EmojiGroupType.Angry)];

    private void Complain()
    {
        if (!NeedEmoji || ++shownSeconds < EmojiShowUpdateTime) return;
        foreach (var guest in guests.Values) guest.Waited += shownSeconds;
        shownSeconds = 0;
        var annoyed = guests.Where(guest => guest.Value.Waited > EmojiDatas[0].Time)
            .Select(guest => (Character: guest.Key.Find<Character>(), guest.Value.Waited))
            .Where(guest => guest.Character is { emoji: null }).ToArray();
        if (annoyed.Length == 0) return;
        var (character, waited) = annoyed[Stage.Random.Next(annoyed.Length)];
        var mood = EmojiDatas.Last(data => data.Time < waited);
        if (mood.emojiType is { } own) character!.QueueShowEmoji(own);
        else character!.QueueShowEmoji(mood.groupType);
    }
}
