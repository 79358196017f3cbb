namespace Game;

/// <summary>A lost thing has been picked up.</summary>
public readonly record struct RelicPickedUp(int Id);

/// <summary>Something has been found that was not in the handbook before.</summary>
public readonly record struct EntryFound(CollectionType Kind, HandbookEntry Entry);
