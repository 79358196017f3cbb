namespace Game;

/// <summary>For developers: A lets the balloon rise, and L makes draws cheaper for a minute more.</summary>
public sealed class ProgressKeys : Component
{
    protected override void OnUpdate()
    {
        if (Stage.Input.Pressed(Key.A)) EventProgressReward.Instance.AddProgress(50);
        if (Stage.Input.Pressed(Key.L)) EventProgressReward.Instance.AddDiscount(1);
    }
}
