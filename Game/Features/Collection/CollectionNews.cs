namespace Game;

/// <summary>A lost thing has been picked up.</summary>
public sealed record RelicPickedUp(int Id);

/// <summary>Something has been found that was not in the handbook before.</summary>
public sealed record EntryFound(CollectionType Kind, HandbookEntry Entry);

/// <summary>The handbook has paid for what has been found, so many times over.</summary>
public sealed record HandbookRewarded(CollectionType Kind, int Step, int Times);
