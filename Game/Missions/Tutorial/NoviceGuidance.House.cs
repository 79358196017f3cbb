namespace Game;

// What buildings tell the first lesson about.
public sealed partial class NoviceGuidance
{
    /// <summary>There is a first nun, and families have their normal size.</summary>
    public bool hasNunCreated { get; set; } = true;

    public bool isReception { get; set; } = true;
    public bool prayStart { get; set; } = true;
    public bool isArriveDoor { get; set; } = true;
    public bool cookcook { get; set; } = true;
    public bool eatFinished { get; set; } = true;

    /// <summary>The visitor the first lesson is about.</summary>
    public Character? civilian { get; set; }
}
