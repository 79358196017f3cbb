namespace Game;

public static partial class Icons
{
    public static readonly Icon
        House = new($"<circle cx='32' cy='32' r='29' fill='#ffd98a' opacity='.25'/><path d='M12 56V34l20-16 20 16v22z' fill='#fbe9c8' {Pen}/><path d='M8 36l24-20 24 20' fill='none' {Pen}/><path d='M25 20V11l7-6 7 6v9' fill='#b5654a' {Pen}/><path d='M32 2v-1M32 5V1M30 2.5h4' {Pen} fill='none'/><path d='M26 56V45a6 6 0 0 1 12 0v11z' fill='#7e5aa6' {Pen}/><circle cx='32' cy='32' r='5' fill='#ffd35a' {Pen}/>"),
        Lantern = new($"<path d='M24 14a8 8 0 0 1 16 0' fill='none' {Pen}/><path d='M18 16h28l-3 8H21z' fill='#8c4b32' {Pen}/><rect x='20' y='24' width='24' height='26' rx='4' fill='#ffdf8e' {Pen}/><path d='M32 28c8 9 5 16 0 16s-8-7 0-16z' fill='#f5852a'/><path d='M17 50h30v7H17z' fill='#8c4b32' {Pen}/>");
}
