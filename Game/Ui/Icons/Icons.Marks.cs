namespace Game;

// What buttons and rows are marked with.
public static partial class Icons
{
    private const string White = "stroke='#fff' stroke-width='9' stroke-linecap='round' stroke-linejoin='round' fill='none'";
    private const string Open = $"{Pen} fill='none'";

    public static readonly Icon
        Unknown = new($"<rect x='8' y='8' width='48' height='48' rx='12' fill='#d4cdc2' {Pen}/><path d='M24 26c0-11 17-11 17 0 0 7-9 6-9 13M32 47v.5' stroke='#5a2f1c' stroke-width='6' stroke-linecap='round' fill='none'/>"),
        Cross = new($"<path d='M18 18l28 28M46 18L18 46' {White}/>"),
        Check = new($"<path d='M13 33l13 13 25-27' stroke='#2f6e22' stroke-width='15' stroke-linecap='round' stroke-linejoin='round' fill='none'/><path d='M13 33l13 13 25-27' stroke='#a4e06a' stroke-width='8' stroke-linecap='round' stroke-linejoin='round' fill='none'/>"),
        Plus = new($"<circle cx='32' cy='32' r='26' fill='#6fc24a' stroke='#2f6e22' stroke-width='5'/><path d='M32 19v26M19 32h26' {White}/>"),
        Arrow = new("<path d='M8 32h40M34 16l16 16-16 16' stroke='#6e8f3b' stroke-width='9' fill='none' stroke-linejoin='round' stroke-linecap='round'/>"),
        Up = new($"<path d='M32 7l23 25H42v25H22V32H9z' fill='#8fd67f' {Pen}/><path d='M32 14l12 13' stroke='#dff7c8' stroke-width='4' stroke-linecap='round'/>"),
        Down = new($"<path d='M32 57L9 32h13V7h20v25h13z' fill='#e2574c' {Pen}/>"),
        Back = new($"<path d='M7 32L32 9v13h25v20H32v13z' fill='#ffd35a' {Pen}/>"),
        Next = new($"<path d='M57 32L32 9v13H7v20h25v13z' fill='#ffd35a' {Pen}/>"),
        Reload = new($"<path d='M50 24a20 20 0 1 0 2 13' stroke='#5a2f1c' stroke-width='14' stroke-linecap='round' fill='none'/><path d='M50 24a20 20 0 1 0 2 13' stroke='#7cc4f2' stroke-width='7' stroke-linecap='round' fill='none'/><path d='M56 8v20H36z' fill='#7cc4f2' {Pen}/>"),
        Info = new($"<circle cx='32' cy='32' r='26' fill='#7cc4f2' {Pen}/><path d='M32 31v15M32 19v.5' {White}/>"),
        Warning = new($"<path d='M32 7l27 48H5z' fill='#ffd35a' {Pen}/><path d='M32 24v14M32 47v.5' stroke='#5a2f1c' stroke-width='7' stroke-linecap='round'/>"),
        Ad = new($"<path d='M8 26h48v28a4 4 0 0 1-4 4H12a4 4 0 0 1-4-4z' fill='#fff6e0' {Pen}/><path d='M7 16l45-9 3 11-45 9z' fill='#5b6172' {Pen}/><path d='M19 14l5 10M33 11l5 10' stroke='#fff' stroke-width='5'/><path d='M27 34l15 8-15 9z' fill='#e2574c' {Pen}/>"),
        Clock = new($"<circle cx='32' cy='32' r='25' fill='#fff6e0' {Pen}/><path d='M32 16v16l11 7' {Open}/>"),
        Hourglass = new(Hourglasses("#7cc4f2")),
        Fast = new($"<path d='M6 12l24 20L6 52z' fill='#ffd35a' {Pen}/><path d='M32 12l26 20-26 20z' fill='#f5a623' {Pen}/>"),
        Heart = new($"<path d='M32 56C10 40 6 30 8 21c3-13 19-14 24-2 5-12 21-11 24 2 2 9-2 19-24 35z' fill='#e2574c' {Pen}/><path d='M16 24c0-5 4-8 8-8' stroke='#ffc1b5' stroke-width='4.5' stroke-linecap='round' fill='none'/>"),
        Star = new(Stars("#ffc93c", "#fff3b8")),
        EmptyStar = new(Stars("#c9bfae", "#e6dfd2")),
        Crown = new($"<path d='M8 50V18l13 12L32 10l11 20 13-12v32z' fill='#ffc93c' {Pen}/><path d='M14 44h36' stroke='#fff3b8' stroke-width='4' stroke-linecap='round'/><circle cx='32' cy='36' r='4.5' fill='#e2574c' {Pen}/>"),
        Trophy = new($"<path d='M18 14H7c0 13 6 17 14 18M46 14h11c0 13-6 17-14 18' {Open}/><path d='M17 8h30v15c0 12-6 18-15 18s-15-6-15-18z' fill='#ffc93c' {Pen}/><path d='M24 13v11' stroke='#fff3b8' stroke-width='4.5' stroke-linecap='round'/><path d='M32 41v8' {Open}/><path d='M20 49h24v8H20z' fill='#9a6238' {Pen}/>"),
        Medal = new($"<path d='M18 6h12l6 20H26zM46 6H34l-6 20h10z' fill='#e2574c' {Pen}/><circle cx='32' cy='41' r='17' fill='#ffc93c' {Pen}/><path d='M32 31l3 7 7 .5-5.5 4.7 2 7-6.5-4-6.5 4 2-7-5.5-4.7 7-.5z' fill='#fff3b8'/>"),
        Hand = new($"<path d='M24 58L10 40c-3-5 3-9 7-5l5 5V12c0-7 9-7 9 0v16c7-3 22-2 23 6 1 9-2 16-6 24z' fill='#ffe3c8' {Pen}/>"),
        Sound = new($"<path d='M8 24h12l16-13v42L20 40H8z' fill='#ffc93c' {Pen}/><path d='M44 23c5 5 5 13 0 18M51 15c10 10 10 24 0 34' {Open}/>"),
        Note = new($"<path d='M22 46V14l30-6v32' {Open}/><path d='M22 14l30-6v9l-30 6z' fill='#e2574c' {Pen}/><ellipse cx='15' cy='47' rx='9' ry='7' fill='#e2574c' {Pen}/><ellipse cx='45' cy='41' rx='9' ry='7' fill='#e2574c' {Pen}/>"),
        Globe = new($"<circle cx='32' cy='32' r='25' fill='#8fd0e8' {Pen}/><path d='M7 32h50M32 7c-15 16-15 34 0 50M32 7c15 16 15 34 0 50' {Open}/>");

    private static string Stars(string fill, string light) => $"<path d='M32 5l8 17 19 2-14 13 4 19-17-10-17 10 4-19L5 24l19-2z' fill='{fill}' {Pen}/><path d='M32 13l5 12 12 2' stroke='{light}' stroke-width='4' fill='none' stroke-linecap='round'/>";

    private static string Hourglasses(string sand) => $"<path d='M16 10h32c0 12-7 16-12 22 5 6 12 10 12 22H16c0-12 7-16 12-22-5-6-12-10-12-22z' fill='#f2fbff' {Pen}/><path d='M21 20h22c-2 5-6 8-11 12-5-4-9-7-11-12zM20 52c1-7 7-9 12-12 5 3 11 5 12 12z' fill='{sand}'/><path d='M11 8h42M11 56h42' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M12 8h40M12 56h40' stroke='#c98b52' stroke-width='3.5' stroke-linecap='round'/>";
}
