namespace Game;

public static partial class Icons
{
    public static readonly Icon SleepingNun =
        new($"{Nun("#3f7d6b", eyes: "M24 33q3 3 6 0M34 33q3 3 6 0")}<path d='M46 3h13L48 17h12' fill='none' stroke='#3f6fa8' stroke-width='5' stroke-linejoin='round'/>");
}
