namespace Game;

public static partial class Icons
{
    public static readonly Icon
        // The evening star over the chapel. It is shown large, so its lines are finer than usual.
        Vesper = new("""
            <g stroke='#5a2f1c' stroke-width='1.5' stroke-linejoin='round' stroke-linecap='round'>
            <circle cx='32' cy='32' r='30' fill='#5b6bb0' stroke='#ffe9b0'/>
            <path d='M4 42c9-6 17-5 25-1s20 5 31 0a30 30 0 0 1-56 1z' fill='#6e8f5a' stroke='none'/>
            <path d='M47 9l1.7 5.3L54 16l-5.3 1.7L47 23l-1.7-5.3L40 16l5.3-1.7z' fill='#ffe28a' stroke='none'/>
            <path d='M14 14l.7 2.3L17 17l-2.3.7L14 20l-.7-2.3L11 17l2.3-.7zM54 30l.6 1.8 1.8.6-1.8.6-.6 1.8-.6-1.8-1.8-.6 1.8-.6z' fill='#cfd8ff' stroke='none'/>
            <path d='M28 52V35l11-8 11 8v17z' fill='#fbe9c8'/><path d='M26 36.5L39 26.5l13 10' fill='none' stroke='#b5654a' stroke-width='4'/>
            <path d='M16 52V27h12v25z' fill='#fff6e2'/><path d='M14 28l8-11 8 11z' fill='#b5654a'/><path d='M22 16v-6M19.8 12h4.4' fill='none' stroke='#f2b93b' stroke-width='1.8'/>
            <path d='M19.5 52v-7a2.5 2.5 0 0 1 5 0v7z' fill='#9a6238'/><circle cx='22' cy='34' r='2.6' fill='#ffd35a'/>
            <path d='M33 47v-5a2 2 0 0 1 4 0v5zM41 47v-5a2 2 0 0 1 4 0v5z' fill='#ffd35a'/></g>
            """),
        Lantern = new($"<path d='M24 14a8 8 0 0 1 16 0' fill='none' {Pen}/><path d='M18 16h28l-3 8H21z' fill='#8c4b32' {Pen}/><rect x='20' y='24' width='24' height='26' rx='4' fill='#ffdf8e' {Pen}/><path d='M32 28c8 9 5 16 0 16s-8-7 0-16z' fill='#f5852a'/><path d='M17 50h30v7H17z' fill='#8c4b32' {Pen}/>");
}
