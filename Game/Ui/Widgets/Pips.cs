namespace Game;

/// <summary>A row of small marks, of which as many are lit as have been reached.</summary>
public sealed class Pips : Widget
{
    public Pips(int count, Func<int> reached)
    {
        Layout = Row(gap: 4);
        Children = [.. Enumerable.Range(0, count)
            .Select(i => new Image(Skins.PipOff) { OwnSize = new(23, 12), Look = () => i < reached() ? Skins.PipOn : Skins.PipOff })];
    }
}
