namespace Game;

// What people look like, wear and hold.
public partial class Character
{
    private const float ChildScale = 0.78f;

    private int family;

    /// <summary>Head and wardrobe, from the first frame on.</summary>
    public Look? Look
    {
        get;
        protected set
        {
            field = value;
            Dress();
        }
    }

    /// <summary>Smaller than the others; it can be said until the first frame.</summary>
    public bool IsChild { get; set; }

    /// <summary>What it holds.</summary>
    public CProp cProp { get; }

    /// <summary>Where things hang on it.</summary>
    public CharacterBody characterBody { get; }

    /// <summary>What the cold does to it, and the clothes that help.</summary>
    public CharacterTrigger characterTrigger { get; }

    /// <summary>The strength of a nun.</summary>
    public NunLife? M_NunLife { get; private set; }

    public Outfit Outfit { get; set { field = value; Dress(); } }

    /// <summary>How icy it looks, from 0 to 1.</summary>
    internal float Frost
    {
        set => figure.Tint = new(0x9C, 0xD6, 0xF7, (byte)(200 * value));
    }

    /// <summary>Something a building has given it, which motions show and hide.</summary>
    public Node? AnimationThing { get; set; }

    /// <summary>Leaves footprints, but not on the floor of a warm room.</summary>
    public bool footprint { get; set; }

    /// <summary>A nun takes her lantern, or puts it away.</summary>
    public void NunTakeLantern(bool isTaking)
    {
        if (isTaking) cProp.ShowProp(PropName.Lantern);
        else cProp.HideProp(PropName.Lantern);
        figure.Over = isTaking ? Motions.HoldLantern : null;
    }

    /// <summary>Gives a cured patient the looks of any other visitor.</summary>
    public void ChangeCivilianModel() => Look = CharacterManager.Instance.GetModel(CharacterType.Civilian, family, IsChild);

    /// <summary>Takes so much into its arms, instead of what was there; nothing when there is none.</summary>
    public void Carry(Load load, int count = 1)
    {
        Load = count > 0 ? load : Load.None;
        var pieces = characterBody.Burden.Children;
        for (int i = 0; i < pieces.Count; i++) pieces[i].Active = Load != Load.None && i < count;
    }

    /// <summary>Takes a thing of its own into its arms, instead of what was there.</summary>
    public void Carry(Load load, Node thing)
    {
        foreach (var last in characterBody.Burden.Children.ToArray()) last.Destroy();
        characterBody.Burden.Add(thing);
        Load = load;
    }

    public void PutDown() => Carry(Load.None);

    /// <summary>Gets its body, and what everybody of its type has.</summary>
    protected virtual void TakeBody()
    {
        var people = CharacterManager.Instance;
        family = FollowCharacter?.family ?? people.NextFamily();
        Look = people.GetModel(Type, family, IsChild);
        if (IsChild) Node.Scale = ChildScale;
        if (IsOnPrayer) cProp.ShowProp(PropName.Cross);
        var (everybody, staff) = Theme.Now.Worn;
        if (Look is { Own.Length: > 0 }) everybody = []; // their hats are full
        foreach (var prop in IsVisitor ? everybody : [.. everybody, .. staff]) cProp.ShowProp(prop);
        if (IsNun && M_NunLife is null) SceneCanvas.Instance.Bars.Add(M_NunLife = new NunLife(this));
        Inspire(people.IsInspired(this));
        if (lastAnimationName == "") PlayIdle(); // not all at the same breath
    }

    /// <summary>Makes this person one who comes from outside. Where it is cold such people lack warm clothes.</summary>
    internal void ComeFromOutside()
    {
        characterTrigger.OpenTriggerDo();
        IsDress = !Theme.Now.IsFreezing;
        IsFinishEat = IsDress;
    }

    private void Dress()
    {
        if (Look is null) return;
        figure.Limbs = Look.Dress(Outfit);
        if (Look.Habit is { } habit) figure.Over = habit;
    }

    /// <summary>What a motion makes happen at its marked moments.</summary>
    private void OnClipEvent(string name)
    {
        switch (name)
        {
            case "ShowGift": cProp.ShowProp(PropName.Gif); break;
            case "ShowWings": cProp.ShowProp(PropName.Wings); break;
            case "HideBear": cProp.HideProp(PropName.Gif); break;
            case "ShowCharacterAnimationThing": AnimationThing?.Active = true; break;
            case "HideCharacterAnimationThing": AnimationThing?.Active = false; break;
            case "Clothes":
                cProp.ResetProp(PropName.Cloth);
                characterTrigger.DressReset();
                EffectManager.Instance.ShowDressFx(Position, Node.Turn);
                break;
            case "ShowFootPrintLeft" when footprint && !characterTrigger.IsInRoom: EffectManager.Instance.ShowFootprintLeft(BodyPosition, Node.Turn); break;
            case "ShowFootPrintRight" when footprint && !characterTrigger.IsInRoom: EffectManager.Instance.ShowFootprintRight(BodyPosition, Node.Turn); break;
        }
    }
}
