namespace Game;

// Light over the screen.
public static partial class Icons
{
    public static readonly Icon
        Sparkle = new("<path d='M32 4c3 18 8 25 28 28-20 3-25 10-28 28-3-18-8-25-28-28 20-3 25-10 28-28z' fill='#fff3b0' stroke='#f5a623' stroke-width='3' stroke-linejoin='round'/>"),
        Ring = new("<circle cx='32' cy='32' r='27' fill='none' stroke='#fff' stroke-width='6' opacity='0.8'/>"),
        Rays = new("<g fill='#ffe28a' opacity='0.85'><path d='M32 2l3 22h-6zM32 62l3-22h-6zM2 32l22 3v-6zM62 32l-22 3v-6z'/><path d='M11 11l17 14-3 3zM53 11L39 28l-3-3zM11 53l14-17 3 3zM53 53L36 39l3-3z'/></g>");
}
