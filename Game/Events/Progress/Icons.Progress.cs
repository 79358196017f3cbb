namespace Game;

public static partial class Icons
{
    /// <summary>The points that make the balloon rise.</summary>
    public static readonly Picture Balloon = new Likeness(new Shape(Chapters.Balloon));

    public static readonly Icon FullMoon = new("<circle cx='32' cy='32' r='31' fill='#ffe9a8' opacity='.25'/><circle cx='32' cy='32' r='25' fill='#ffefb8'/><g fill='#f0d58a'><circle cx='23' cy='25' r='5'/><circle cx='41' cy='21' r='3.500'/><circle cx='38' cy='41' r='6.500'/><circle cx='22' cy='42' r='3'/></g>");
}
