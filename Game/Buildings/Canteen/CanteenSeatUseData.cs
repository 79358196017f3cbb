namespace Game;

/// <summary>One place at a table: a stool, and what is on the table before it. Its node is where one comes to sit down.</summary>
public sealed class CanteenSeatUseData : MealPlace
{
    private const float Away = 1.42f, Inwards = 0.6f, SitSeconds = 0.2f, ClearSeconds = 2, MealHeight = 0.8f, MealDistance = 1.08f;

    private Model? mug;

    /// <summary>At <paramref name="along"/> of the table, on one of its two sides.</summary>
    public CanteenSeatUseData(float along, int side) : base(new(0, MealHeight, MealDistance))
    {
        At = new(along, 0, side * Away);
        Yaw = side < 0 ? 0 : 180;
    }

    private Vector3 Stool => Position + Inwards * Node.Forward;

    public void Init()
    {
        Bar = SceneCanvas.Instance.GetBar();
        Bar.Position = Stool + (G.dc.gd.baseData.BarUpFloat + 0.2f) * Vector3.UnitY;
    }

    public async Routine GoToSeat()
    {
        var guest = Sitter!;
        await guest.NavMove(Position);
        Pose(guest);
        await guest.MoveTo(Stool, SitSeconds);
    }

    /// <summary>Sits there at once.</summary>
    public void SitDown()
    {
        Sitter!.Stand(Stool, Node.Forward);
        Pose(Sitter);
    }

    /// <summary>Over when he has finished and stands up. Somebody else can have the place a little later.</summary>
    public async Routine StartToEat(Canteen canteen)
    {
        var (guest, seconds) = (Sitter!, canteen.MealSeconds);
        guest.IsFinishEat = true;
        canteen.ShowCharacterEmoji(seconds, guest);
        await Eat(seconds, ClearSeconds, PropName.Spoon);
        mug?.Destroy();
        guest.PlayAnimation("Strong Gesture");
        guest.Cleanse(Character.Fed);
        _ = guest.MoveTo(Position, SitSeconds);
        Stage.Current.News.Tell(new MealEaten(guest));
    }

    private void Pose(Character guest)
    {
        PutDownMug(guest);
        guest.Node.Face(Node.Forward);
        guest.PlayAnimation("Sit");
        guest.SetAnimationInt("EatWait", 1);
    }

    private void PutDownMug(Character guest)
    {
        mug?.Destroy();
        if (!guest.cProp.Has(PropName.Mug)) return;
        guest.cProp.ResetProp(PropName.Mug);
        Node.Add(mug = new Model(Props.Find(PropName.Mug).Shape) { At = new(0.22f, MealHeight + 0.04f, MealDistance + 0.1f) });
        mug.Node.Turn = Quaternion.CreateFromAxisAngle(Vector3.UnitX, -MathF.PI / 2); // in a hand it is upright when the arm is stretched out
    }
}
