namespace Game;

/// <summary>The slot machine of the fair: a hen on top, three discs behind their windows, and a lever.</summary>
public sealed class LotteryMachine : Widget
{
    private const float BodyWidth = 604, BodyHeight = 268, LeverHeight = 150, PullSeconds = 0.7f, FirstSeconds = 3;
    private const int Bulbs = 13;

    private readonly LotteryHen hen = new();
    private readonly LotteryDisc[] discs;
    private readonly Widget knob, rod;
    private bool isWon;

    public LotteryMachine(Picture[] symbols, Action pull)
    {
        discs = [.. Enumerable.Range(0, 3).Select(i => new LotteryDisc(symbols) { Start = 2 * i + 1 })];
        Place = Wide(428);
        Children =
        [
            new Image(Skins.Slot) { Place = BottomRight(4, 74, 30, 120) },
            rod = new Image(Skins.LeverRod) { Place = BottomRight(10, 130, 18, LeverHeight) },
            knob = new Button(Icons.LeverKnob) { Place = BottomRight(-12, 250, 62, 62), Clicked = pull, Meaning = () => Texts.Draw(LotteryMgr.Instance.Stake) },
            new Image(Skins.MachineTrim) { Place = BottomLeft(144, BodyHeight - 14, 316, 44) },
            new Showcase(hen, height: 0.74f, size: 0.86f) { Place = BottomLeft(182, BodyHeight + 8, 240, 164) },
            new Image(Skins.Machine)
            {
                Place = BottomLeft(0, 0, BodyWidth, BodyHeight),
                Children =
                [
                    new Image(Skins.MachineTrim) { Place = Fill(14, 30, 14, 36) },
                    new Widget { Place = Top(4), Layout = Row(gap: 18), Children = [.. Enumerable.Range(0, Bulbs).Select(Bulb)] },
                    new Widget { Place = Bottom(12), Layout = Row(gap: 18), Children = [.. Enumerable.Range(0, Bulbs).Select(i => Bulb(i + 1))] },
                    new Widget { Place = Centre(0, 3), Layout = Row(gap: 19), Children = [.. discs] },
                ],
            },
        ];
    }

    /// <summary>Somebody pulls the lever, and one disc after the other comes to rest.</summary>
    public Wait Spin(params int[] symbols)
    {
        isWon = false;
        hen.Settle();
        knob.Tween(PullSeconds, share =>
        {
            float pulled = Ease.Bump(share);
            knob.Offset = new(12, 250 - 150 * pulled);
            rod.Place = BottomRight(10, 130, 18, LeverHeight * (1 - 0.86f * pulled));
        });
        for (int i = 0; i < discs.Length - 1; i++) discs[i].Spin(symbols[i], FirstSeconds + i);
        return discs[^1].Spin(symbols[^1], FirstSeconds + discs.Length - 1);
    }

    /// <summary>What lies on top has won.</summary>
    public void Cheer()
    {
        isWon = true;
        hen.Lay();
        foreach (var disc in discs) disc.Cheer();
    }

    // They run round, and after a win all flash at once.
    private Image Bulb(int index) => new(Icons.BulbOff)
    {
        OwnSize = new(26, 26),
        Look = () => (isWon ? (int)(Stage.Clock.Real.Now * 6) : (int)(Stage.Clock.Real.Now * 3) + index) % (isWon ? 2 : 3) == 0 ? Icons.BulbOn : Icons.BulbOff,
    };
}
