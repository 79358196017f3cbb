namespace Game;

// Who works at the fair, when, and what takes the goods away.
public static partial class Icons
{
    public static readonly Icon
        Cart = new(FairCartShape("#e2574c", "#fff6e0", "#c98b52", "#ffd35a")),
        CartAhead = new(FairCartShape("#cbbfa9", "#efe6d4", "#d9cdb8", "#e6dfd2")),
        FairNun = new(NunShape + "<path d='M26 38v3M38 38v3' stroke='#3a2116' stroke-width='5' stroke-linecap='round'/>" + Cheeks),
        DozingNun = new(NunShape + "<path d='M22 39c2 3 5 3 7 0M35 39c2 3 5 3 7 0' stroke='#3a2116' stroke-width='3.500' stroke-linecap='round' fill='none'/>" + Cheeks),
        NobodyYet = new("<path d='M8 61c0-14 6-20 12-22a15 15 0 1 1 24 0c6 2 12 8 12 22z' fill='#d9c8a4'/><path d='M6 23c8 5 44 5 52 0-4-3-8-4-12-4C45 5 19 5 18 19c-4 0-8 1-12 4z' fill='#cbb78e'/>"),
        Less = new($"<circle cx='32' cy='32' r='26' fill='#f6e3bd' stroke='#9c6a38' stroke-width='5'/><path d='M20 32h24' stroke='#8c4b32' stroke-width='9' stroke-linecap='round'/>"),
        Scallops = new("<path d='M0 0h32v14a16 16 0 0 1-32 0z' fill='#fff6e0' stroke='#5a2f1c' stroke-width='3'/><path d='M32 0h32v14a16 16 0 0 1-32 0z' fill='#e2574c' stroke='#5a2f1c' stroke-width='3'/>"),
        Sun = new($"<g stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'>{Beams}</g><g stroke='#ffc93c' stroke-width='3.500' stroke-linecap='round'>{Beams}</g><circle cx='32' cy='32' r='15' fill='#ffd35a' {Pen}/>"),
        NightSky = new(Moon + $"<path d='M47 10l2 5 5 .5-4 3.500 1.500 5-4.500-3-4.500 3 1.500-5-4-3.500 5-.5z' fill='#fff3b8' stroke='#5a2f1c' stroke-width='2.500' stroke-linejoin='round'/>"),
        DayRing = new("<circle cx='32' cy='32' r='25' stroke='#a9dcf2' stroke-width='10' fill='none'/>"),
        NightRing = new("<circle cx='32' cy='32' r='25' stroke='#4a5a9a' stroke-width='10' fill='none'/>"),
        RingEdge = new("<circle cx='32' cy='32' r='30.500' stroke='#5a2f1c' stroke-width='2.500' fill='none'/><circle cx='32' cy='32' r='19.500' stroke='#5a2f1c' stroke-width='2.500' fill='#fff6e2'/>");

    private const string Cheeks = "<circle cx='21' cy='45' r='3' fill='#f2a28f'/><circle cx='43' cy='45' r='3' fill='#f2a28f'/>";
    private const string NunShape = $"<path d='M7 61c-4-22 4-40 25-40s29 18 25 40z' fill='#35406b' {Pen}/><circle cx='32' cy='39' r='16' fill='#f3c9a5' stroke='#fff' stroke-width='5'/><path d='M3 24c8 6 50 6 58 0-4-4-9-5-13-5C46 2 18 2 16 19c-4 0-9 1-13 5z' fill='#ffd98a' {Pen}/><path d='M18 19c8 3 20 3 28 0' stroke='#e2574c' stroke-width='5' stroke-linecap='round' fill='none'/>";
    private const string Beams = "<path d='M32 4v6M32 54v6M4 32h6M54 32h6M12 12l4.500 4.500M47.500 47.500L52 52M12 52l4.500-4.500M47.500 16.500L52 12'/>";

    private static string FairCartShape(string awning, string stripe, string body, string wheel) => $"<path d='M12 22v18M50 22v18' stroke='#5a2f1c' stroke-width='5'/><path d='M5 38h52l-4 12H9z' fill='{body}' {Pen}/><path d='M10 8h42l7 16H3z' fill='{awning}' {Pen}/><path d='M24 9.500l-3 13h10v-13zM40 9.500l3.500 13h9l-5-13z' fill='{stripe}'/><path d='M10 8h42l7 16H3z' {Open}/><circle cx='18' cy='51' r='8.500' fill='{wheel}' {Pen}/><circle cx='45' cy='51' r='8.500' fill='{wheel}' {Pen}/>";
}
