namespace Game;

/// <summary>An entry of the handbook. What has not been found yet is only a shadow, and what it takes.</summary>
public sealed class HandbookTile : Image
{
    public const float Width = 154, Height = 196;

    private static readonly Colour Shadow = 0x6E5A52;

    private readonly HandbookEntry entry;
    private readonly Image picture;

    public HandbookTile(HandbookEntry entry, CollectionType kind) : base(Skins.Tile)
    {
        this.entry = entry;
        OwnSize = new(Width, Height);
        Look = () => IsMarked ? Skins.ChosenTile : entry.IsFound ? Skins.Tile : Skins.LockedTile;
        Children =
        [
            picture = new Image(entry.Picture) { Place = Top(10, 112, 112), IsGhost = true },
            new Text(() => entry.IsFound ? entry.Name : Texts.HowToFind(entry, kind), Styles.Small)
            {
                Place = Fill(7, 118, 7, entry.CanBeFound ? 12 : 40),
                Align = Align.Centre,
                Wraps = true,
            },
            new ProgressBar(() => (float)entry.Reached / entry.Needed, () => $"{Math.Min(entry.Reached, entry.Needed)} / {entry.Needed}")
            {
                Place = Foot(14, 16, 12),
                ShownIf = () => !entry.CanBeFound,
            },
        ];
    }

    /// <summary>Whether this is the tile that the player wanted to see.</summary>
    public bool IsMarked { get; set; }

    protected override void OnRead()
    {
        base.OnRead();
        picture.Tint = entry.IsFound ? Colour.White : Shadow;
    }
}
