namespace Game;

/// <summary>The numbers of the home worlds.</summary>
public static class Worlds
{
    public const int Snow = 1, Bright = 2, Ember = 3;
}
