namespace Game;

// The parts of the wheel of fortune, which is a window of the church.
public static partial class Icons
{
    private static readonly string[] Glass = ["#d9574a", "#f3c14b", "#4e9fd4", "#7fbf5f", "#8f63c2", "#f08a4b", "#3fa79b", "#e58bb0"];

    public static readonly Icon
        WheelRim = new($"<circle cx='32' cy='32' r='31' fill='#5a2f1c'/><circle cx='32' cy='32' r='30.300' fill='#f2b93b'/><circle cx='32' cy='32' r='27.800' fill='#b9772a'/>{Around(24, i => $"<circle cx='32' cy='3' r='.95' fill='{(i % 2 == 0 ? "#fff8d8" : "#e2574c")}' stroke='#8a5a14' stroke-width='.3'/>")}"),
        Panes = new($"<circle cx='32' cy='32' r='32' fill='#4a2a1c'/>{Around(8, i => $"<path d='M32 31L20.600 3.900a29.600 29.600 0 0 1 22.800 0z' fill='{Glass[i]}' stroke='#4a2a1c' stroke-width='.9' stroke-linejoin='round'/><ellipse cx='32' cy='11.800' rx='6.700' ry='8' fill='#fff' fill-opacity='.34'/><path d='M26.500 8.500c1-2.500 2.500-3.600 4.500-4' stroke='#fff' stroke-opacity='.7' stroke-width='.9' fill='none' stroke-linecap='round'/>")}"),
        WheelHub = new("<circle cx='32' cy='32' r='29' fill='#f5a623' stroke='#5a2f1c' stroke-width='4'/><circle cx='32' cy='30' r='21' fill='#ffd65c'/><path d='M32 15v30M20 26h24' stroke='#a86a14' stroke-width='7' stroke-linecap='round'/>"),
        WheelPointer = new($"<path d='M32 61C22 44 12 36 12 23a20 19 0 0 1 40 0c0 13-10 21-20 38z' fill='#e2574c' {Pen}/><circle cx='32' cy='23' r='9' fill='#ffd65c' {Pen}/>");
}
