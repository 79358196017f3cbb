namespace Game;

/// <summary>Something in the world that answers a tap. It needs a collider on its node or below.</summary>
public interface ITappable
{
    /// <summary>Above 0 it is reached through all that stands in front of it, the greatest first.</summary>
    int TapPriority => 0;

    /// <summary>False when there was nothing to do, so that the tap goes on to what is behind.</summary>
    bool Tap();
}
