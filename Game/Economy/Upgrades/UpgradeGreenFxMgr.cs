namespace Game;

/// <summary>Green sparks rise from a unit whenever it gains a level.</summary>
public sealed class UpgradeGreenFxMgr : SingleInstance<UpgradeGreenFxMgr>
{
    private const float PlaceSize = 2;
    private const int MostPlaces = 6;

    private static readonly Spray Rising = new(new(mesh => mesh.Ball(Vector3.Zero, 0.09f, 0x8FE05A, 1, 6)), 6, 0.9f)
    {
        Speed = new(0, 3, 0),
        Spread = 1.2f,
        LastSize = 0.1f,
    };

    public void ShowFx(int unitId)
    {
        if (BuildManager.Instance.GetBuild(unitId) is not { } building) return;
        var places = building.PiecesOf(unitId).Select(piece => piece.Position + Vector3.UnitY);
        foreach (var place in places.DistinctBy(place => Vector3.Truncate(place / PlaceSize)).Take(MostPlaces)) Stage.Drawables.Particles.Emit(Rising, place);
    }
}
