namespace Game;

// What is said in the album.
public static partial class Texts
{
    public static Phrase AlbumShelf() => Say("Album_Shelf");
    public static Phrase AlbumComplete() => Say("Album_Complete");
    public static Phrase MoreBags() => Say("Album_MoreBags");
    public static Phrase OpenAlbum() => Say("Album_Open");
    public static Phrase Pieces(int pieces) => Say("Album_Pieces", $"{pieces}");
    public static Phrase PieceExchange() => Say("Album_Exchange");
    public static Phrase WhereFromPieces() => Say("Album_WhereFrom");
    public static Phrase StillLeft(int times) => Say("Res_Pack_Limit", $"{times}");
    public static Phrase AsOftenAsYouLike() => Say("Album_NoLimit");

    /// <summary>Where a card belongs.</summary>
    public static Phrase InChapter(AlbumChapter chapter) => Say("Album_Chapter", chapter.Name);

    /// <summary>What a bag holds of one kind of card.</summary>
    public static Phrase CardInBag(ResourcesType piece) => Of($"PuzzleTips_{piece}");
}
