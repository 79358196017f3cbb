namespace Game;

/// <summary>A building where nuns work, and to which they come back when they have slept.</summary>
public interface INunWork
{
    void NunIntoBuilding(Character character);
}
