namespace Game;

/// <summary>What is broken in a world and can be repaired. Nothing is.</summary>
public sealed class RepairCtrl : SingleInstance<RepairCtrl>
{
    public void IninValue() { }
    public void CheckRepairButtonTip() { }

    /// <summary>What can be repaired now.</summary>
    public Node? NextPoint => null;
}
