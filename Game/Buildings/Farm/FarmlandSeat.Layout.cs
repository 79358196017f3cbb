namespace Game;

// What one sees of a field: grass and pegs until it is bought, then soil that turns dark when it is wet, and the wheat on it.
public sealed partial class FarmlandSeat
{
    private const float BarHeight = 2, ClearSeconds = 0.4f, FirstSize = 0.7f, GrowSeconds = 0.5f, Darkest = 0.75f;

    private readonly Farm farm;
    private readonly Node workPoint, wild, tilled;
    private readonly Model renderer;
    private Model? crop, tool;
    private Bar bar = null!;

    /// <summary>People work on the far side and look this way.</summary>
    public FarmlandSeat(Farm farm)
    {
        this.farm = farm;
        Children =
        [
            workPoint = new Node("Work") { At = new(0, 0, 1.35f), Yaw = 180 },
            wild = new Scenery(Furniture.WildField),
            tilled = new Node("Soil") { Active = false, Children = [new Scenery(Furniture.FieldEdge), renderer = new Model(Furniture.Soil)] },
        ];
    }

    /// <summary>From 0, dry, to 1.</summary>
    public float Wetness
    {
        get;
        private set
        {
            field = value;
            renderer.Tint = Palette.WetSoil.Fade(Darkest * value);
        }
    }

    /// <summary>Shows the field as one that has been bought.</summary>
    public void Open()
    {
        (wild.Active, tilled.Active) = (false, true);
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = Position + BarHeight * Vector3.UnitY;
    }

    private void TakeTool(Character worker, Shape shape)
    {
        tool?.Destroy();
        worker.characterBody.GetObj(BodyType.RightHand).Add(tool = new Model(shape));
    }

    /// <summary>Shows how high the wheat is.</summary>
    private void Plant(int stage)
    {
        crop?.Destroy();
        tilled.Add(crop = new Model(Furniture.Wheat[stage]));
        crop.Node.Scale = FirstSize;
        crop.ScaleTo(1, GrowSeconds, Ease.OutBack);
    }

    private void Clear()
    {
        if (crop is not { } cut) return;
        crop = null;
        cut.ScaleTo(0, ClearSeconds).Then(cut.Destroy);
    }
}
