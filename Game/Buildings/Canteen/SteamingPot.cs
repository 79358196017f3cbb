namespace Game;

/// <summary>A pot on the stove, there only while something cooks in it.</summary>
public sealed class SteamingPot : Component
{
    private const float PuffSeconds = 0.7f, PuffSize = 0.22f;

    public SteamingPot()
    {
        Active = false;
        Children = [new Model(Furniture.Pot)];
    }

    protected override void OnEnable() => Every(PuffSeconds, () => EffectManager.Instance.GetSmoke(Position + 0.5f * Vector3.UnitY, PuffSize));
}
