namespace Game;

/// <summary>A lost thing has been picked up.</summary>
public sealed record RelicPickedUp(int Id);

/// <summary>Something has been found that was not in the handbook before.</summary>
public sealed record EntryFound(CollectionType Kind, HandbookEntry Entry);
