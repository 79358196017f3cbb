namespace Game;

/// <summary>What somebody holds or wears for a while. Something hidden stays his until he gives it back.</summary>
public sealed class CProp(CharacterBody body)
{
    private const float PopSeconds = 0.25f;

    private readonly Dictionary<PropName, Model> held = [];

    /// <summary>Takes it, or shows again what he holds.</summary>
    public void ShowProp(PropName name) => GetProp(name);

    /// <inheritdoc cref="ShowProp"/>
    public Node GetProp(PropName name)
    {
        if (!held.TryGetValue(name, out var prop))
        {
            var kind = Props.Find(name);
            held[name] = prop = new Model(kind.Shape) { Opacity = kind.IsLight ? 0.9f : 1 };
            body.GetObj(kind.On).Add(prop);
            prop.Node.Scale = 0;
            prop.ScaleTo(1, PopSeconds, Ease.OutBack);
        }
        prop.Active = true;
        return prop;
    }

    public bool Has(PropName name) => held.ContainsKey(name);

    public void HideProp(PropName name)
    {
        if (held.TryGetValue(name, out var prop)) prop.Active = false;
    }

    public void ResetProp(PropName name)
    {
        if (held.Remove(name, out var prop)) prop.Destroy();
    }
}
