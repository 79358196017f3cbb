namespace Game;

/// <summary>Something with two sides. It begins with its back up and turns round its upright middle.</summary>
public sealed class FlipCard : Widget
{
    private const float FlipSeconds = 0.35f;

    private readonly Widget front, back = new Image(Skins.CardBack) { Children = [new Image(Icons.Crest) { Place = Centre(0, 2, 92, 92), IsGhost = true }] };
    private float turn;

    public FlipCard(Widget front)
    {
        OwnSize = front.OwnSize;
        Children = [this.front = front, back];
        front.Place = back.Place = Fill();
        Turn = 0;
    }

    /// <summary>0 with its back up, 1 with its front up.</summary>
    public float Turn
    {
        get => turn;
        set
        {
            Redraw(ref turn, value);
            (front.Active, back.Active) = (value >= 0.5f, value < 0.5f);
        }
    }

    public override Matrix3x2 ToParent => Matrix3x2.CreateScale(MathF.Max(MathF.Abs(MathF.Cos(turn * MathF.PI)), 0.02f), 1, Size / 2) * base.ToParent;

    public Wait Flip() => this.Tween(FlipSeconds, share => Turn = share, Ease.InOut);
}
