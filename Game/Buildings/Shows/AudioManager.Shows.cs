namespace Game;

// Shows are heard by those who look at them.
public sealed partial class AudioManager
{
    public void ShowBegins(Vector3 pos) => PlaySfx_ScreenInside(Sounds.ShowBegins, pos);
    public void Applause(Vector3 pos) => PlaySfx_ScreenInside(Sounds.Applause, pos);
    public void RoundOver(Vector3 pos) => PlaySfx_ScreenInside(Sounds.RoundOver, pos);
}
