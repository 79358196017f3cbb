namespace Game;

/// <summary>Something that lies in the world until it is tapped.</summary>
public sealed class Prop : Component
{
    public void TriggerEffect() { }
}
