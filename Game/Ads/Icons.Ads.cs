namespace Game;

public static partial class Icons
{
    private const string Feathers = $"<path d='M62 40C50 54 30 54 20 46c8 0 10-2 12-4-12 1-20-5-25-14 8 4 13 4 17 2C14 26 6 17 4 6c16 10 50 6 58 34z' fill='#fff' {Pen}/>";

    public static readonly Icon
        Sheep = new(Woolly("#fffaf0", "#d9c9b0", "#6e5a62")),
        BlackSheep = new(Woolly("#5a4a52", "#7d6a73", "#b08f7d")),
        WingedBoot = new($"<path d='M24 8h17v23l14 8c4 2 5 6 5 11H20V22z' fill='#c98b52' {Pen}/><path d='M20 49h40v8H20z' fill='#6b4030' {Pen}/><path d='M24 34C12 35 5 28 3 17c8 1 13 3 21 8zM24 24C15 23 11 17 11 9c6 1 10 4 13 8z' fill='#fff' {Pen}/>"),
        Guests = new($"<path d='M4 58c0-13 5-19 13-19s12 6 12 19zM35 58c0-13 4-19 12-19s13 6 13 19z' fill='#5fa6d6' {Pen}/><circle cx='17' cy='30' r='9' fill='#f3c9a5' {Pen}/><circle cx='47' cy='30' r='9' fill='#f3c9a5' {Pen}/><path d='M17 60c0-16 6-23 15-23s15 7 15 23z' fill='#e2574c' {Pen}/><circle cx='32' cy='22' r='12' fill='#f3c9a5' {Pen}/><path d='M20 21c0-16 24-16 24 0-6-1-10-3-13-7-2 4-6 6-11 7z' fill='#6b4030' {Pen}/>"),
        HotPot = new($"<path d='M22 20c-4-5 4-7 0-13M33 20c-4-5 4-7 0-13M44 20c-4-5 4-7 0-13' stroke='#b9a791' stroke-width='4' stroke-linecap='round' fill='none'/><path d='M10 32h44v14c0 8-5 12-12 12H22c-7 0-12-4-12-12z' fill='#5b6172' {Pen}/><path d='M7 26h50v8H7z' fill='#8b93a7' {Pen}/><path d='M18 41v7' stroke='#aeb6c9' stroke-width='4' stroke-linecap='round'/>"),
        WatchedFilm = new(Reel("#ffd65c", "#f5a623")),
        FilmAhead = new(Reel("#efe3c8", "#cbb78f")),
        Wing = new(Feathers),
        MirroredWing = new($"<g transform='translate(64 0) scale(-1 1)'>{Feathers}</g>"),
        Hurdle = new($"<path d='M4 30h56M4 44h56' stroke='#9a6238' stroke-width='7'/><path d='M4 30h56M4 44h56' stroke='#c98b52' stroke-width='4'/><path d='M12 60V24l5-5 5 5v36zM42 60V24l5-5 5 5v36z' fill='#c98b52' {Pen}/>");

    private static string Reel(string light, string dark) =>
        $"<circle cx='32' cy='32' r='25' fill='{light}' {Pen}/>{Around(5, _ => $"<circle cx='32' cy='19' r='6' fill='{dark}' stroke='#5a2f1c' stroke-width='2.500'/>")}<circle cx='32' cy='32' r='3' fill='#5a2f1c'/>";

    private static string Woolly(string wool, string curls, string face) =>
        $"<path d='M20 42v12M28 45v11M40 45v11M47 42v12' {Pen}/><path d='M14 26c-7 5-5 16 4 18 4 6 13 6 17 2 5 4 14 2 16-5 7-3 7-14 0-17-2-8-13-10-18-5-6-5-17-2-19 7z' fill='{wool}' {Pen}/><path d='M46 20c0-6 12-6 13 0 2 5 1 13-4 14-6 1-9-7-9-14z' fill='{face}' {Pen}/><path d='M47 17c-1-6 12-8 12 0-4 3-8 3-12 0z' fill='{wool}' {Pen}/><circle cx='54.500' cy='24' r='1.800' fill='#fff'/><path d='M22 31c3-4 8-4 10 0M33 35c3 3 7 2 9-1' stroke='{curls}' stroke-width='2.500' stroke-linecap='round' fill='none'/>";
}
