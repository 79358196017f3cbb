namespace Game;

/// <summary>A mayor and his bubble. As long as he is seen he says one thing after another, and no line twice in a row.</summary>
public sealed class MayorTalk : Widget
{
    private const float LettersPerSecond = 30;

    private readonly MayorData mayor;
    private readonly TrendsTextPro words;
    private Tall? last;

    public MayorTalk(MayorData mayor)
    {
        this.mayor = mayor;
        Place = Wide(190);
        var face = Mayors.Of(mayor.id);
        face.Place = Left(0, 200, 200);
        Children =
        [
            face,
            new Image(Skins.SpeechBubble)
            {
                Place = Fill(206, 12, 0, 10),
                Children =
                [
                    new Text(() => Texts.Of(mayor.nameid), Styles.Heading) { Place = Fill(26, 12, 20, 116), Align = Align.Left },
                    words = new TrendsTextPro(Styles.Plain) { Place = Fill(26, 50, 20, 18), m_ShowSpeed = LettersPerSecond },
                ],
            },
        ];
    }

    protected override void OnEnable() => Run(Talk());

    private async Routine Talk()
    {
        while (mayor.talls.Length > 0)
        {
            var others = mayor.talls.Where(line => line != last || mayor.talls.Length == 1).ToArray();
            last = others[Stage.Random.Next(others.Length)];
            bool isSaid = false;
            words.m_FinishCallBack = () => isSaid = true;
            words.Play(Texts.Of(last.value));
            await Until(() => isSaid);
            await Seconds(last.duration);
        }
    }
}
