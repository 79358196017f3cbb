namespace Game;

/// <summary>A picture that crosses the screen and is gone.</summary>
internal sealed class Spark() : Image(null)
{
    public void Appear(Picture picture, Vector2 at, float side)
    {
        Picture = picture;
        Place = new(Vector2.Zero, Vector2.Zero, new(0.5f), at, new(side));
        (Opacity, Angle) = (1, 0);
        Node.Scale = 0;
    }
}
