namespace Game;

/// <summary>Who speaks in lessons. Tables know them by their numbers.</summary>
public static class Speakers
{
    private static readonly CharacterType[] Faces = [CharacterType.Nun, CharacterType.VIPNun];

    public static Showcase Of(int number) => Showcase.Bust(Faces[Math.Clamp(number, 0, Faces.Length - 1)], motion: "Talk1");
}
