namespace Game;

/// <summary>Who speaks in lessons. Tables know them by their numbers.</summary>
public static class Speakers
{
    private static readonly Look[] Sisters =
    [
        Bodies.Find(CharacterType.Nun, turn: 0, family: 0), // Agathe
        Bodies.Find(CharacterType.VIPNun, turn: 0, family: 0), // Ignatia
        new(Heads.Veiled(0x7FA3C7, Colour.White), Clothes.Warm(0x7FA3C7, Palette.Red)), // Hedwig
    ];

    public static Showcase Of(int number) => Showcase.Bust(Sisters[Math.Clamp(number, 0, Sisters.Length - 1)], motion: "Talk1");
}
