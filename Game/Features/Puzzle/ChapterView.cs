namespace Game;

/// <summary>Shows the scene of a chapter inside a panel, as one looks down on it. It can be pulled round.</summary>
public sealed class ChapterView : Showcase
{
    private const float Farthest = 70, DegreesAcross = 120;

    private readonly Diorama scene;

    /// <param name="chapter">Whose scene it is.</param>
    /// <param name="found">Which of its cards are there.</param>
    public ChapterView(AlbumChapter chapter, Func<int, bool> found) : this(new Diorama(chapter, found)) { }

    private ChapterView(Diorama scene) : base(scene, height: 2.05f, size: 4.3f, Turns.FromYaw(135))
    {
        this.scene = scene;
        Dragged = way => scene.Turned = Math.Clamp(scene.Turned + way.X / Size.X * DegreesAcross, -Farthest, Farthest);
    }

    /// <inheritdoc cref="Diorama.Light"/>
    public void Light(int card) => scene.Light(card);
}
