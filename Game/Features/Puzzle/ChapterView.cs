namespace Game;

/// <summary>Shows the scene of a chapter inside a panel, as one looks down on it.</summary>
/// <param name="chapter">Whose scene it is.</param>
/// <param name="found">Which of its cards are there.</param>
public sealed class ChapterView(AlbumChapter chapter, Func<int, bool> found)
    : Showcase(new Diorama(chapter, found), height: 2.05f, size: 4.3f, Turns.FromYaw(135));
