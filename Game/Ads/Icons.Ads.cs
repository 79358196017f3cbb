namespace Game;

public static partial class Icons
{
    public static readonly Icon
        Sheep = new($"<path d='M20 42v12M28 45v11M40 45v11M47 42v12' {Pen}/><path d='M14 26c-7 5-5 16 4 18 4 6 13 6 17 2 5 4 14 2 16-5 7-3 7-14 0-17-2-8-13-10-18-5-6-5-17-2-19 7z' fill='#fffaf0' {Pen}/><path d='M46 20c0-6 12-6 13 0 2 5 1 13-4 14-6 1-9-7-9-14z' fill='#6e5a62' {Pen}/><path d='M47 17c-1-6 12-8 12 0-4 3-8 3-12 0z' fill='#fffaf0' {Pen}/><circle cx='54.500' cy='24' r='1.800' fill='#fff'/><path d='M22 31c3-4 8-4 10 0M33 35c3 3 7 2 9-1' stroke='#d9c9b0' stroke-width='2.500' stroke-linecap='round' fill='none'/>"),
        Hurdle = new($"<path d='M4 30h56M4 44h56' stroke='#9a6238' stroke-width='7'/><path d='M4 30h56M4 44h56' stroke='#c98b52' stroke-width='4'/><path d='M12 60V24l5-5 5 5v36zM42 60V24l5-5 5 5v36z' fill='#c98b52' {Pen}/>");
}
