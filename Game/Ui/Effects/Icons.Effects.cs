namespace Game;

// Light over the screen.
public static partial class Icons
{
    public static readonly Icon
        Ring = new("<circle cx='32' cy='32' r='27' fill='none' stroke='#fff' stroke-width='6' opacity='0.8'/>"),
        Rays = new("<g fill='#ffe28a' opacity='0.85'><path d='M32 2l3 22h-6zM32 62l3-22h-6zM2 32l22 3v-6zM62 32l-22 3v-6z'/><path d='M11 11l17 14-3 3zM53 11L39 28l-3-3zM11 53l14-17 3 3zM53 53L36 39l3-3z'/></g>");
}
