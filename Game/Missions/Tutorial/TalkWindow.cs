namespace Game;

/// <summary>
/// Somebody speaks to the player over a darkened world. A press anywhere shows the whole line, and the next one goes on; a line that need not be read
/// with care goes on by itself.
/// </summary>
public sealed class TalkWindow : Widget
{
    private const float AboveTasks = 310; // and below the person the camera follows

    private readonly Dictionary<int, Speech> speeches = [];
    private GuideTall line = new();
    private Wait? turn;
    private float rested;

    public TalkWindow()
    {
        Place = Fill();
        Active = false;
        Clicked = Press;
        Children = [new Image(Skins.Hush) { Place = Fill(-4), IsGhost = true }];
    }

    private Speech Speech => speeches[line.spriteIndex];

    /// <summary>Completes when the line has been read.</summary>
    public Wait Say(GuideTall line)
    {
        if (this.line.spriteIndex != line.spriteIndex && speeches.TryGetValue(this.line.spriteIndex, out var last)) last.Active = false;
        (this.line, rested) = (line, 0);
        if (!speeches.ContainsKey(line.spriteIndex)) speeches[line.spriteIndex] = Node.Add(MakeSpeech());
        (Speech.Active, Active) = (true, true);
        Speech.Begin();
        AudioManager.Instance.Show_UI();
        Node.ToFront();
        return turn = new Wait(this);
    }

    protected override void OnUpdate()
    {
        if (!Speech.IsSaid || !line.isAutoNextStep) return;
        rested += Delta;
        if (rested < line.waitDuration) return;
        GoOn();
        if (Active || GuideMaskController.Instance.IsMasked) return; // only the next line, or what the lesson shows, can be pressed
        Stage.Screen.Interrupt(UIManager.PartingSeconds); // who was about to go on does not mean what lies behind the line
    }

    private Speech MakeSpeech() => new(Speakers.Of(line.spriteIndex), () => Texts.Of(line.NameId), () => Texts.Of(line.languageId))
    {
        Place = Bottom(AboveTasks),
    };

    private void Press()
    {
        AudioManager.Instance.Select_UI();
        if (Speech.IsSaid) GoOn();
        else Speech.Finish();
    }

    // Hidden first: the lesson that awaits this line may say the next one in the same call.
    private void GoOn()
    {
        var read = turn;
        turn = null;
        Active = false;
        read?.Complete();
    }
}
