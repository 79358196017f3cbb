namespace Game;

/// <summary>Tells the player what keeps his game from being saved safely, whenever that begins.</summary>
public sealed class SavesWatch : Component
{
    private const float Pause = 60; // a disk that is full now and then is not told of all the time

    public SavesWatch() => Node.Survives = true;

    protected override void OnCreate() => Run(Watch());

    private async Routine Watch()
    {
        for (var told = SavesTrouble.None;;)
        {
            await Until(() => Stage.Saves.Trouble != told);
            told = Stage.Saves.Trouble;
            if (Stage.Saves.Fault is { } fault) Stage.Report(fault);
            if (told == SavesTrouble.None) continue;
            Stage.Screen.Node.Add(new Notice(told switch
            {
                SavesTrouble.Damaged => Texts.SavesDamaged,
                SavesTrouble.Lost => Texts.SavesLost,
                SavesTrouble.Replaced => Texts.SavesReplaced,
                _ => Texts.SavesUnwritable,
            }));
            Stage.Screen.Interrupt(UIManager.SurpriseSeconds);
            await RealSeconds(Pause);
        }
    }
}
