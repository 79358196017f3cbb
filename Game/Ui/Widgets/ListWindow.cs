namespace Game;

/// <summary>A list in a card: as much of it as has room, and a bar at the edge.</summary>
public sealed class ListWindow : Widget
{
    public ListWindow(Scroll list, float height)
    {
        list.Place = Fill();
        Place = Wide(height);
        Children = [list, new ScrollBar(list, Skins.Thumb) { Place = Right(-16, 10, height) }];
    }
}
