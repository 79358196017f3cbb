using Engine;
using Game;

namespace Tests;

/// <summary>How often somebody has paid for that.</summary>
internal sealed class Payments(string channel) : Component
{
    public int Count { get; private set; }

    protected override void OnCreate() => Hear<ResourceGained>(gain => Count += gain.Channel == channel ? 1 : 0);
}
