namespace Game;

/// <summary>One place at a table: a stool, and what is on the table before it. Its node is where one comes to sit down.</summary>
public sealed class CanteenSeatUseData : Component
{
    private const float Away = 1.42f, Inwards = 0.6f, SitSeconds = 0.2f, ClearSeconds = 2, MealHeight = 0.8f, MealDistance = 1.08f;

    private readonly FoodProp meal;
    private Bar bar = null!;

    /// <summary>At <paramref name="along"/> of the table, on one of its two sides.</summary>
    public CanteenSeatUseData(float along, int side)
    {
        At = new(along, 0, side * Away);
        Yaw = side < 0 ? 0 : 180;
        Children = [meal = new FoodProp([.. Furniture.Meals.Select(dish => new Model(dish).Node)]) { Active = false, At = new(0, MealHeight, MealDistance) }];
    }

    /// <summary>Who has reserved it or sits here.</summary>
    public Character? Sitter { get => field.Exists() ? field : null; private set; }

    public bool IsUse => Sitter is not null;

    private Vector3 Stool => Position + Inwards * Node.Forward;

    public void Init()
    {
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = Stool + (G.dc.gd.baseData.BarUpFloat + 0.2f) * Vector3.UnitY;
    }

    public void Reserve(Character character) => Sitter = character;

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
        var (guest, people, seconds) = (Sitter!, CharacterManager.Instance, canteen.MealSeconds);
        try
        {
            meal.Active = guest.IsFinishEat = true;
            guest.SetAnimationInt("EatWait", 0);
            guest.SetAnimationBool("Eating", true);
            guest.cProp.ShowProp(PropName.Spoon);
            people.CanteenCivilAddJudgeShowBuff(guest);
            canteen.ShowCharacterEmoji(seconds, guest);
            await bar.SetBar(0, 1, seconds);
        }
        finally
        {
            meal.Active = false;
            Delay(ClearSeconds, () => Sitter = null);
        }
        people.RemoveCanteenCivil(guest);
        guest.SetAnimationBool("Eating", false);
        guest.cProp.ResetProp(PropName.Spoon);
        guest.PlayAnimation("Strong Gesture");
        guest.Cleanse(4);
        _ = guest.MoveTo(Position, SitSeconds);
        Stage.Current.News.Tell(new MealEaten(guest));
    }

    private void Pose(Character guest)
    {
        guest.Node.Face(Node.Forward);
        guest.PlayAnimation("Sit");
        guest.SetAnimationInt("EatWait", 1);
    }
}
