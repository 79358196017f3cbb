namespace Game;

/// <summary>The trophies of all events. Those just won light up one after the other, and then the best of them drops into its niche.</summary>
public sealed class HonorWallPanel : FreshPanel
{
    private const float NextSeconds = 0.5f;

    private Widget wall = null!;
    private TrophyFall? fall;

    /// <summary>The ids of what has just been won. It is admired once.</summary>
    public IReadOnlyList<int> Won { get; set; } = [];

    public override PanelLayer Layer => PanelLayer.Popup;
    public override int Turn => -2; // right after the prize it was won with

    // First he is to see what he has won.
    public override void OnBack()
    {
        if (fall.Exists()) fall.Destroy();
        else if (!IsLocked) base.OnBack();
    }

    protected override Widget Lay() => wall = new Widget
    {
        Place = Fill(),
        Children =
        [
            new Card(Texts.HonourWall, Close)
            {
                Place = Centre(0, 0, 714),
                Children = [.. G.dc.gd.honorWalls.Select(static wall => new HonourWall(wall))],
            },
        ],
    };

    protected override void OnEnable()
    {
        var niches = wall.Node.FindAll<HonourNiche>().Where(niche => Won.Contains(niche.Honour.id)).ToArray();
        if (niches.Length > 0) Run(Reveal(niches));
        Won = [];
    }

    private async Routine Reveal(HonourNiche[] niches)
    {
        IsLocked = true;
        try
        {
            foreach (var niche in niches) niche.IsCovered = true;
            foreach (var niche in niches)
            {
                await RealSeconds(NextSeconds);
                niche.LightUp();
            }
            await RealSeconds(NextSeconds);
        }
        finally
        {
            IsLocked = false;
        }
        fall = wall.Node.Add(new TrophyFall(niches[^1]));
    }
}
