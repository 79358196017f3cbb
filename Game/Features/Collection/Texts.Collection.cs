namespace Game;

// What is said in the handbook.
public static partial class Texts
{
    public static Phrase LostThings() => Say("Handbook_Things");
    public static Phrase NobleGuests() => Say("Handbook_Guests");
    public static Phrase HandbookIsFull() => Say("Handbook_Full");
    public static Phrase NewInHandbook() => Say("Handbook_New");

    /// <summary>What it takes to find something; the rest is patience.</summary>
    public static Phrase HowToFind(HandbookEntry entry, CollectionType kind) =>
        entry.CanBeFound ? kind == CollectionType.Item ? Say("Handbook_Lies") : Say("Handbook_Expected")
        : entry.Building is { } building ? Say("Handbook_Level", Of($"Building_{building}"))
        : entry.Condition;
}
