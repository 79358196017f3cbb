namespace Game;

/// <summary>A spot where somebody does something: stands at a point, plays an animation, and comes and goes by a route.</summary>
public sealed class DoAction : Component
{
    public DoAction(string playName, Node playPoint, LinePath? linePath = null)
    {
        (this.playName, this.playPoint, this.linePath) = (playName, playPoint, linePath);
        Node.Add(playPoint);
        if (linePath is not null) Node.Add(linePath);
    }

    public string playName { get; }
    public Node playPoint { get; }
    public LinePath? linePath { get; }

    /// <summary>A room offers only what its level allows.</summary>
    public int actionLevel { get; init; } = 1;

    /// <summary>The unit that has to be bought first; 0 for none.</summary>
    public int activeUnitId { get; init; }

    /// <summary>What one wears for it. One keeps it on until one leaves the room.</summary>
    public Outfit? Wears { get; init; }

    /// <summary>What one holds meanwhile.</summary>
    public PropName Holds { get; init; } = PropName.None;

    /// <summary>What one hears when somebody begins.</summary>
    public Clip? Sound { get; init; }

    /// <summary>What is to be seen only while somebody is there.</summary>
    public Node? Shown
    {
        get;
        init
        {
            field = value;
            if (value is null) return;
            value.Active = false;
            Node.Add(value);
        }
    }

    /// <summary>Whether it can be done by now.</summary>
    public bool IsOpen => activeUnitId <= 0 || GameManager.Economy.GetLevel(activeUnitId) > 0;

    public Vector3 GetFirstPos(Vector3 defaultPos) => linePath?.GetFirstPoint().Position ?? defaultPos;

    /// <summary>Somebody is there and begins.</summary>
    public void Begin(Character character)
    {
        if (Wears is { } outfit) character.Outfit = outfit;
        if (Holds != PropName.None) character.cProp.ShowProp(Holds);
        Shown?.Active = true;
        character.Stand(playPoint.Position, playPoint.Forward);
        character.PlayAnimation(playName);
        if (Sound is not null) AudioManager.Instance.PlaySfx_ScreenInside(Sound, character.Position);
    }

    /// <summary>Stops a person; where he goes is not its business.</summary>
    public void End(Character character)
    {
        if (Holds != PropName.None) character.cProp.ResetProp(Holds);
        Shown?.Active = false;
    }
}
