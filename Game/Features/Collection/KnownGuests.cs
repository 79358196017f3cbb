namespace Game;

/// <summary>A noble guest whom one knows by name.</summary>
public sealed record KnownGuest(string Key, Look Look)
{
    private const float Chest = 0.72f;

    /// <summary>Drawn from the guest, so that one recognises him.</summary>
    public Picture Portrait => field ??=
        new Likeness(() => Still.Of(new Figure(Motions.Idle) { Limbs = Look.Dress(Outfit.Everyday) })) { From = Chest, Yaw = 18, Pitch = 12 };
}

/// <summary>All of them.</summary>
public static class KnownGuests
{
    private static readonly string[] Names =
    [
        "Ottilie", "Amaranth", "Pimpernel", "Melusine", "Crinoline", "Bramble", "Rosalind", "Marzipan", "Plume", "Wilhelmine", "Fanfare", "Buttonhole",
    ];

    public static IReadOnlyList<KnownGuest> All { get; } = [.. Names.Select((name, i) => new KnownGuest(name, Notables.Guests[i]))];

    public static KnownGuest Find(string key) => All.First(guest => guest.Key == key);
}
