namespace Game;

/// <summary>Where somebody can eat: who it is kept for, what is served to him, and how far he has come.</summary>
public abstract class MealPlace : Component
{
    private readonly FoodProp meal;

    /// <summary>The meal appears at <paramref name="mealAt"/>, seen from the place.</summary>
    protected MealPlace(Vector3 mealAt) =>
        Children = [meal = new FoodProp([.. Furniture.Meals.Select(dish => new Model(dish).Node)]) { Active = false, At = mealAt }];

    /// <summary>Who has reserved it or sits here.</summary>
    public Character? Sitter { get => field.Exists() ? field : null; private set; }

    public bool IsUse => Sitter is not null;

    protected Bar Bar { get; set; } = null!;

    public void Reserve(Character guest) => Sitter = guest;

    /// <summary>Over when he has finished. Somebody else can have the place <paramref name="clearSeconds"/> later.</summary>
    protected async Routine Eat(float seconds, float clearSeconds, params PropName[] cutlery)
    {
        var (guest, people) = (Sitter!, CharacterManager.Instance);
        try
        {
            meal.Active = true;
            guest.SetAnimationInt("EatWait", 0);
            guest.SetAnimationBool("Eating", true);
            foreach (var piece in cutlery) guest.cProp.ShowProp(piece);
            people.CanteenCivilAddJudgeShowBuff(guest);
            await Bar.SetBar(0, 1, seconds);
        }
        finally
        {
            meal.Active = false;
            Delay(clearSeconds, () => Sitter = null);
        }
        people.RemoveCanteenCivil(guest);
        guest.SetAnimationBool("Eating", false);
        foreach (var piece in cutlery) guest.cProp.ResetProp(piece);
    }
}
