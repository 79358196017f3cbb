namespace Game;

/// <summary>A throne at the nobles' table, and what is served there. Its node is where one sits.</summary>
public sealed class VIPCanteenSeatUseData : Component
{
    private const float MealHeight = 0.68f, MealDistance = 0.62f, ClearSeconds = 1.2f;

    private readonly FoodProp meal;
    private Bar bar = null!;

    /// <summary><paramref name="way"/> leads to it from the steps, seen from the table.</summary>
    public VIPCanteenSeatUseData(Vector3 at, float yaw, LinePath way)
    {
        (At, Yaw, Way) = (at, yaw, way);
        Children = [meal = new FoodProp([.. Furniture.Meals.Select(dish => new Model(dish).Node)]) { Active = false, At = new(0, MealHeight, MealDistance) }];
    }

    /// <summary>From the foot of the steps. It stands beside the throne, not below it.</summary>
    internal LinePath Way { get; }

    /// <summary>Who has reserved it or sits here.</summary>
    public Character? Sitter { get => field.Exists() ? field : null; private set; }

    public bool IsUse => Sitter is not null;

    public void Reserve(Character guest) => Sitter = guest;

    public async Routine GoToSeat()
    {
        var guest = Sitter!;
        await guest.LineMove(Way.GetPath());
        InSeat();
    }

    /// <summary>Sits there at once.</summary>
    public void InSeat()
    {
        Sitter!.Stand(Position, Node.Forward);
        Sitter.PlayAnimation("Sit");
        Sitter.SetAnimationInt("EatWait", 1);
    }

    /// <summary>Over when he has finished and has come down the steps. Somebody else can have the place then.</summary>
    public async Routine StartToEat(float seconds)
    {
        var (guest, people) = (Sitter!, CharacterManager.Instance);
        try
        {
            meal.Active = true;
            guest.SetAnimationInt("EatWait", 0);
            guest.SetAnimationBool("Eating", true);
            guest.cProp.ShowProp(PropName.Fork);
            guest.cProp.ShowProp(PropName.Knife);
            people.CanteenCivilAddJudgeShowBuff(guest);
            await bar.SetBar(0, 1, seconds);
        }
        finally
        {
            meal.Active = false;
            Delay(ClearSeconds, () => Sitter = null);
        }
        people.RemoveCanteenCivil(guest);
        guest.SetAnimationBool("Eating", false);
        guest.cProp.ResetProp(PropName.Fork);
        guest.cProp.ResetProp(PropName.Knife);
        await guest.LineMove(Way.GetReversePath());
    }

    protected override void OnStart()
    {
        bar = SceneCanvas.Instance.GetBar();
        bar.Position = Position + G.dc.gd.baseData.BarUpFloat * Vector3.UnitY;
    }
}
