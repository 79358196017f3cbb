namespace Game;

/// <summary>One director: what he does, what he will do after the next level, and what that takes. What is missing can be had for diamonds.</summary>
public sealed class DirectorUpgardePanel : FreshPanel
{
    private DirectorSheet? sheet;

    /// <summary>Whom it is about.</summary>
    public Director? Director { private get; set; }

    public override PanelLayer Layer => PanelLayer.Popup;

    protected override Widget? Lay() => sheet = Director is null ? null : new DirectorSheet(Director, Close);

    protected override void OnCreate() => Hear<DirectorRaised>(news =>
    {
        if (Active && news.Director == Director?.directorData.id) sheet?.Celebrate(news.Level);
    });
}
