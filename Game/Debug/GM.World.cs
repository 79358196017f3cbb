namespace Game;

// What a world asks of the developer panel, open or not.
public sealed partial class GM
{
    public void OnClick(Vector2 pos) { }
    public void UpdateLvUp_Btn() { }
    public void ShowFakeBuy(string productId) { }
}
