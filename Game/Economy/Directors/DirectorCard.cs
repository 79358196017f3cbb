namespace Game;

/// <summary>A director in a list: his face and level, and how he gets on. One who is not hired yet is grey.</summary>
public sealed class DirectorCard : CardFrame
{
    public DirectorCard(DirectorView who, Action clicked) : base(who.Card)
    {
        Who = who;
        OwnSize = new(152, 242);
        Clicked = clicked;
        Children =
        [
            new Image(who.Look.Portrait) { Place = Fill(18, 22, 18, 102), IsGhost = true },
            new Text(() => Texts.Level(who.Level()), Styles.Badge) { Place = BottomLeft(18, 102, 110), ShownIf = () => who.Level() > 0 },
            new Text(who.Name, Styles.CardName) { Place = Foot(47, 58, 13), Align = Align.Centre, Wraps = true },
            who.Foot(),
            new Image(Icons.Up) { Place = TopRight(-12, -12, 54, 54), IsGhost = true, ShownIf = who.CanRise },
        ];
    }

    /// <summary>Whom it shows.</summary>
    public DirectorView Who { get; }

    protected override void OnRead()
    {
        base.OnRead();
        IsGrey = Who.Level() == 0 && !Who.CanRise();
        Opacity = IsGrey ? 0.7f : 1;
    }
}
