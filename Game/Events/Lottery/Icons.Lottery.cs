namespace Game;

// The parts of the slot machine at the fair.
public static partial class Icons
{
    public static readonly Icon
        Seven = new($"<path d='M10 9h44v13L35 57H19l17-32H10z' fill='#e2483c' {Pen}/><path d='M15 14h34v4H15z' fill='#ff9a86'/>"),
        MillWheel = new($"<circle cx='32' cy='32' r='31.500' fill='#6e4423'/>{Around(8, i => $"<path d='M32 32L20.300 3.700a30.600 30.600 0 0 1 23.400 0z' fill='{(i % 2 == 0 ? "#fff6e2" : "#ffe3a3")}' stroke='#c98b52' stroke-width='.7'/>")}<circle cx='32' cy='32' r='8' fill='#c98b52'/>"),
        BulbOn = new("<circle cx='32' cy='32' r='30' fill='#ffd35a' opacity='.45'/><circle cx='32' cy='32' r='19' fill='#fff6c9' stroke='#a86a14' stroke-width='5'/>"),
        BulbOff = new("<circle cx='32' cy='32' r='19' fill='#d98a3a' stroke='#8a4a14' stroke-width='5'/><circle cx='26' cy='26' r='5' fill='#f2b56b'/>"),
        EggTop = new($"<path d='M8 44C9 22 20 5 32 5s23 17 24 39l-8-7-8 8-8-8-8 8-8-8z' fill='#ffc93c' {Pen}/><path d='M18 27c2-7 6-12 11-14' stroke='#fff3b8' stroke-width='5' fill='none' stroke-linecap='round'/>"),
        EggFoot = new($"<path d='M4 14l8 8 8-8 8 8 8-8 8 8 8-8 8 0c0 28-12 45-28 45S4 42 4 14z' fill='#ffc93c' {Pen}/><path d='M12 34c3 10 8 16 15 18' stroke='#f5a623' stroke-width='5' fill='none' stroke-linecap='round'/>"),
        LeverKnob = new($"<circle cx='32' cy='32' r='28' fill='#e2483c' {Pen}/><path d='M17 26c2-7 7-10 13-11' stroke='#ffb0a0' stroke-width='6' fill='none' stroke-linecap='round'/>");

    /// <summary>What stands on the discs of the slot machine. Any symbol at all has no picture.</summary>
    public static Icon? OfSymbol(string name) => name switch { "7" => Seven, "?" => null, _ => Find(name) };
}
