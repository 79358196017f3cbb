namespace Engine;

/// <summary>Shows what a second camera sees.</summary>
public sealed class Film(Camera camera) : Image(new View(camera))
{
    protected override void OnFit() => camera.Screen = Size;
}
