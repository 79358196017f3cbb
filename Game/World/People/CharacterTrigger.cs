namespace Game;

/// <summary>
/// What the cold of the snowy world does to somebody who came without warm clothes: out of doors his skin turns pale and then icy
/// and snow settles on him, in a warm room he thaws and only shivers now and then. In the other worlds it only hands out their clothes.
/// </summary>
public sealed class CharacterTrigger(Character character) : Component
{
    /// <summary>The tags of rooms and grounds that change something.</summary>
    public const string WarmRoom = "WarmRoom", SnowyGround = "SnowyGround";

    private const float ThawSeconds = 2, ShiverEvery = 5, ShiverSeconds = 2, Icy = 1.5f;

    private static readonly Shape Cap = new(mesh =>
    {
        mesh.Lathe(new(0, 0.45f, -0.04f), [(0.33f, 0), (0.3f, 0.12f), (0.17f, 0.21f), (0, 0.24f)], 0xF6FBFF);
        foreach (int side in (int[])[-1, 1]) mesh.Ball(new(side * 0.22f, -0.1f, 0), 0.09f, 0xF6FBFF, 0.6f, 8);
    });

    private Wait? skinTween, snowTween;
    private Model? snow;

    /// <summary>Whether this person freezes in the cold and thaws in the warm.</summary>
    public bool OpenTrigger { get; private set; }

    public bool IsInRoom { get; private set; }

    /// <summary>The box that notices rooms and grounds; hidden it notices nothing.</summary>
    public Trigger? boxCollider { get; private set; }

    /// <summary>From 0, warm, to 1.5, icy.</summary>
    public float SkinColor
    {
        get;
        private set
        {
            field = value;
            character.Frost = value / Icy;
        }
    }

    /// <summary>How much snow lies on him, from 0 to 1.</summary>
    public float RenderColor { get; private set; }

    private static bool IsSnowy => Theme.Now.IsFreezing;

    /// <summary>Lets this person freeze and thaw from now on, in the world where it is cold.</summary>
    public void OpenTriggerDo()
    {
        if (!IsSnowy) return;
        OpenTrigger = true;
        Node.Add(boxCollider = new Trigger(new(0.5f, 1.6f, 0.5f)) { Notices = [WarmRoom, SnowyGround], Entered = Enter, Left = Leave });
        Every(ShiverEvery, ShiverInside);
    }

    /// <summary>Lets a person freeze who is out of doors.</summary>
    public void StartSnow()
    {
        if (!OpenTrigger) return;
        skinTween?.Stop();
        if (!character.IsDress) skinTween = Change(SkinColor, Icy, G.dc.gd.baseData.SkinMaxTime, cold => SkinColor = cold);
        Snow(1, G.dc.gd.baseData.SnowMaxTime);
    }

    /// <summary>Lets a person thaw who is in the warm. The skin stays as it is.</summary>
    public void EndSnow()
    {
        skinTween?.Stop();
        Snow(0, ThawSeconds);
    }

    /// <summary>Takes the snow from a person who has just put on what the house gives.</summary>
    public void DressReset()
    {
        InitDressReset(hasCross: false);
        if (!IsSnowy) return;
        character.PlayAnimation("DressShiverIdle", Stage.Random.NextSingle());
        StartSnow();
    }

    /// <summary>Wears what the house gives at once, and holds the cross when <paramref name="hasCross"/>.</summary>
    public void InitDressReset(bool hasCross)
    {
        skinTween?.Stop();
        snowTween?.Stop();
        SkinColor = RenderColor = 0;
        ShowSnow();
        if (hasCross) character.cProp.ShowProp(PropName.Cross);
        character.Outfit = Outfit.House;
        if (!Theme.Now.ServicesShow) return;
        for (int i = 0; i < 3; i++) character.characterBody.CharPropMeshList[i].Active = true;
    }

    private void Enter(Collider place)
    {
        if (place.Node.Tag == SnowyGround)
        {
            character.footprint = true;
            return;
        }
        IsInRoom = true;
        EndSnow();
        Swap("DressShiverWalk", "Walk");
        Swap("DressShiverIdle", "Idle");
    }

    private void Leave(Collider place)
    {
        if (place.Node.Tag == SnowyGround)
        {
            character.footprint = false;
            return;
        }
        IsInRoom = false;
        StartSnow();
        Swap("Walk", "ShiverWalk");
        Swap("Idle", "ShiverIdle");
    }

    private void Swap(string motion, string other)
    {
        if (!character.IsFinishEat && character.GetNowAnimationName() == motion) character.PlayAnimation(other, Stage.Random.NextSingle());
    }

    private void ShiverInside()
    {
        if (!IsInRoom || character.IsFinishEat || character.GetNowAnimationName() is not ("Idle" or "Walk")) return;
        character.SetAnimationInt("Shiver", Stage.Random.Next(1, 3));
        Delay(ShiverSeconds, () => character.SetAnimationInt("Shiver", 0));
    }

    private void Snow(float amount, float seconds)
    {
        snowTween?.Stop();
        snowTween = Change(RenderColor, amount, seconds, lying =>
        {
            RenderColor = lying;
            ShowSnow();
        });
    }

    private void ShowSnow()
    {
        if (snow is null && RenderColor > 0) character.characterBody.GetObj(BodyType.Head).Add(snow = new Model(Cap));
        snow?.Node.Scale = RenderColor;
    }

    private Wait Change(float from, float to, float seconds, Action<float> step) => this.Tween(seconds, t => step(float.Lerp(from, to, t)), Ease.Linear);
}
