namespace Game;

// Signs over the world.
public static partial class Icons
{
    public static readonly Icon
        Pause = new($"<circle cx='32' cy='32' r='25' fill='#fff6e0' {Pen}/><path d='M25 22v20M39 22v20' stroke='#5a2f1c' stroke-width='7' stroke-linecap='round'/>");
}
