namespace Game;

/// <summary>A lost thing that waits to be picked up. It has just fallen out of a pocket.</summary>
public sealed class Prop : Component, ITappable
{
    private const float FallSeconds = 0.7f, Height = 2.4f, Large = 1.5f;

    private readonly Node thing;

    public Prop(HandbookEntry thing, int building)
    {
        (Thing, Building) = (thing, building);
        Node.Attach(new Collider(new(1.3f, 1.3f, 1.3f)));
        Children = [this.thing = new LostThing(Relics.Find(thing.Model))];
    }

    public HandbookEntry Thing { get; }

    /// <summary>Where it was lost.</summary>
    public int Building { get; }

    public required Action<Prop> PickedUp { private get; init; }

    /// <summary>Told when it is no longer there, for whatever reason.</summary>
    public required Action<Prop> Gone { private get; init; }

    int ITappable.TapPriority => 5;

    public bool Tap()
    {
        PickedUp(this);
        return true;
    }

    protected override void OnEnable() => this.Tween(FallSeconds, share =>
    {
        thing.Scale = Large * MathF.Min(1, 0.01f + 3 * share);
        thing.At = new(0, Height * Ease.Bump(share), 0);
    });

    protected override void OnDestroy() => Gone(this);
}
