namespace Game;

// Shows are heard by those who look at them.
public sealed partial class AudioManager
{
    /// <summary>The show that is seen from near; its music is heard in place of that of the world.</summary>
    private static ShowHouse? FindShow() => FindShow(BuildUnitId.LiveHouse) ?? FindShow(BuildUnitId.Park);

    private static ShowHouse? FindShow(int building) =>
        !BuildManager.IsNull() && BuildManager.Instance.GetBuild(building) is ShowHouse { IsHeard: true } house ? house : null;

    public void ShowBegins(Vector3 pos) => PlaySfx_ScreenInside(Sounds.ShowBegins, pos);
    public void Applause(Vector3 pos) => PlaySfx_ScreenInside(Sounds.Applause, pos);
    public void RoundOver(Vector3 pos) => PlaySfx_ScreenInside(Sounds.RoundOver, pos);
}
