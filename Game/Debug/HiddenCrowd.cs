namespace Game;

/// <summary>Keeps people and vehicles out of a developer's pictures for as long as he likes.</summary>
public sealed class HiddenCrowd : Component
{
    private bool wasHidden;

    public bool IsHidden { get; set; }

    // After all that moves has been given its looks for this frame.
    protected override void OnLateUpdate()
    {
        if (!IsHidden && !wasHidden) return;
        wasHidden = IsHidden;
        foreach (var thing in CharacterManager.Instance.characters.Select(static person => person.Node)
            .Concat(CarManager.Instance.carsTotal.Select(static car => car.Node)))
        foreach (var visible in thing.FindAll<Visible>()) visible.Opacity = IsHidden ? 0 : 1;
        SceneCanvas.Instance.ShowOrHideScreencap(!IsHidden);
    }
}
