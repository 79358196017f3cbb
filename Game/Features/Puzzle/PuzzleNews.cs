namespace Game;

/// <summary>A card has been put into the album.</summary>
public sealed record CardLit(int Card, int Theme);

/// <summary>The player has taken what a full chapter of the album brings.</summary>
public sealed record ChapterRewarded(int Chapter);

/// <summary>The player has taken one of the trophies of an album.</summary>
public sealed record AlbumRewarded(int Theme, int Trophy);
