namespace Game;

// How people move their limbs. Which walk and which rest it is follows from what they carry and how they feel.
public partial class Character
{
    private const float Stroll = 3;

    private readonly Figure figure;
    private string lastAnimationName = "";
    private Motion? lastMotion;

    /// <summary>Prays on the way.</summary>
    public bool IsOnPrayer { get; set; }
    public bool IsFinishEat { get; set; }

    /// <summary>Wears what the house gives.</summary>
    public bool IsDress { get; set; } = true;
    public bool IsHappy { get; set; }

    /// <summary>What it has in its arms; see <see cref="Carry"/>.</summary>
    public Load Load { get; private set; }

    // What buildings note about somebody.
    public bool GoGiftMax { get; set; }
    public bool HaveDrink { get; set; }
    public bool isSleep { get; set; }

    private bool IsCold => !IsFinishEat && !characterTrigger.IsInRoom;

    /// <summary>Fades to a motion, beginning <paramref name="offset"/> seconds into it, unless it was asked for last.</summary>
    public void PlayAnimation(string name, float offset = 0)
    {
        if (name == lastAnimationName && figure.Asked == lastMotion) return; // a sequence may have moved it meanwhile
        (lastAnimationName, lastMotion) = (name, Motions.Find(name));
        figure.Play(lastMotion, offset);
    }

    /// <summary>Shows a motion without fading.</summary>
    public void PlayAnimationNow(string name)
    {
        (lastAnimationName, lastMotion) = (name, Motions.Find(name));
        figure.Show(lastMotion);
    }

    public void SetAnimationBool(string name, bool value) => SetAnimationInt(name, value ? 1 : 0);
    public void SetAnimationInt(string name, int value) => figure.Set(name, value);

    public string GetNowAnimationName() => lastAnimationName;

    private void PlayWalk() => PlayAnimation(ChooseWalk(), Stage.Random.NextSingle());
    private void PlayIdle() => PlayAnimation(ChooseIdle(), Stage.Random.NextSingle());

    private string ChooseWalk() => Load switch
    {
        _ when IsHappy => "HappyWalk",
        Load.Soup or Load.Wheat => "TakeWalk",
        Load.Beer => "TakeDrinkWalk",
        Load.Iron => "WalkIron",
        Load.Weapon => "ArsenalWalk",
        _ when Type == CharacterType.EventNun && Speed > Stroll => "Run",
        _ when Type is not (CharacterType.Civilian or CharacterType.patient or CharacterType.Soldier) => "Walk",
        _ when IsOnPrayer => "PrayerWalk",
        _ when IsCold => IsDress ? "DressShiverWalk" : $"ShiverWalk{shiver}",
        _ => "Walk",
    };

    private string ChooseIdle() => Type switch
    {
        _ when Load == Load.Beer => "TakeDrinkIdle",
        _ when Load == Load.Weapon => "TakeSoup",
        CharacterType.Civilian or CharacterType.Soldier when IsOnPrayer => IsCold ? "Prayer_ShiverIdle" : "PrayerIdle",
        CharacterType.Civilian or CharacterType.Soldier when IsCold => IsDress ? "DressShiverIdle" : "ShiverIdle",
        _ => "Idle",
    };
}
