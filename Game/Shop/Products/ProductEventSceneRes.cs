namespace Game;

/// <summary>Something that only the shop of an event has.</summary>
public sealed class ProductEventSceneRes(EvenSceneProduct row) : ProductBase(row, static () => GameManager.Kind.IsEvent, ProductType.EventSceneRes)
{
    public override EventPayment Payment { get; } = new(row);
}
