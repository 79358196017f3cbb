namespace Game;

// The houses, named as the tables name them.
public static partial class Icons
{
    private const string BedShape = $"<path d='M6 18v38M6 46h52v10' {Open}/><rect x='8' y='30' width='50' height='17' rx='4' fill='#7e5aa6' {Pen}/><rect x='10' y='22' width='17' height='12' rx='4' fill='#fff' {Pen}/><path d='M33 36h18' stroke='#a98bd0' stroke-width='4' stroke-linecap='round'/>";
    private const string Shield = $"<path d='M32 5c8 5 16 7 24 7 1 24-7 40-24 47C15 52 7 36 8 12c8 0 16-2 24-7z' fill='#3b8fd0' {Pen}/><path d='M32 12c6 3 11 5 17 5 0 17-5 28-17 34z' fill='#7cc4f2'/><path d='M32 18v26M21 28h22' stroke='#fff6e0' stroke-width='5' stroke-linecap='round'/>";
    private const string TreeShape = $"<path d='M28 40h8v18h-8z' fill='#9a6238' {Pen}/><path d='M32 4c12 0 15 10 13 14 9 2 10 14 3 19-5 4-12 4-16 3-4 1-11 1-16-3-7-5-6-17 3-19-2-4 1-14 13-14z' fill='#6fc24a' {Pen}/><path d='M21 25c0-4 2-6 5-8' stroke='#c6ec9f' stroke-width='4.5' stroke-linecap='round' fill='none'/>";

    public static readonly Icon
        Reception = new($"<rect x='5' y='34' width='54' height='24' rx='4' fill='#3f7d6b' {Pen}/><path d='M3 28h58v8H3z' fill='#c98b52' {Pen}/><path d='M20 27a12 12 0 0 1 24 0z' fill='#ffc93c' {Pen}/><path d='M32 15v-4M28 10h8' {Open}/><path d='M14 44h36' stroke='#6fb09c' stroke-width='4' stroke-linecap='round'/>"),
        Churches = new($"<path d='M14 34l18-15 18 15v25H14z' fill='#fff6e0' {Pen}/><path d='M9 36l23-19 23 19' stroke='#5a2f1c' stroke-width='10' stroke-linecap='round' stroke-linejoin='round' fill='none'/><path d='M9 36l23-19 23 19' stroke='#7e5aa6' stroke-width='4' stroke-linecap='round' stroke-linejoin='round' fill='none'/><path d='M32 15V3M27 7h10' stroke='#5a2f1c' stroke-width='7' stroke-linecap='round'/><path d='M32 15V3M27 7h10' stroke='#ffc93c' stroke-width='3' stroke-linecap='round'/><path d='M25 59V48c0-9 14-9 14 0v11z' fill='#9a6238' {Pen}/>"),
        Canteen = new($"<path d='M22 6c-4 5 4 7 0 13M33 4c-4 5 4 7 0 13M44 6c-4 5 4 7 0 13' {Open}/><path d='M5 30h54c0 17-10 27-27 27S5 47 5 30z' fill='#e2574c' {Pen}/><ellipse cx='32' cy='30' rx='27' ry='7' fill='#f5c06a' {Pen}/><path d='M13 41c2 5 5 8 9 10' stroke='#ffa79b' stroke-width='4.5' stroke-linecap='round' fill='none'/>"),
        LiveHouse = new($"<rect x='5' y='7' width='54' height='46' rx='3' fill='#5b3a6e' {Pen}/><path d='M5 7h17c0 20-4 32-17 40zM59 7H42c0 20 4 32 17 40z' fill='#e2574c' {Pen}/><path d='M5 7h54v8c-5 6-9 6-13.5 0-5 6-9 6-13.5 0-5 6-9 6-13.5 0-5 6-9 6-13.5 0z' fill='#ffc93c' {Pen}/><rect x='3' y='50' width='58' height='9' rx='3' fill='#c98b52' {Pen}/><path d='M29 42V27l9-3v14' stroke='#fff' stroke-width='3.5' fill='none'/><circle cx='26.5' cy='42' r='4' fill='#fff'/><circle cx='35.5' cy='39' r='4' fill='#fff'/>"),
        Dormitory = new(BedShape),
        MedicalRoom = new($"<path d='M22 16v-6a4 4 0 0 1 4-4h12a4 4 0 0 1 4 4v6' {Open}/><rect x='5' y='15' width='54' height='42' rx='7' fill='#fff' {Pen}/><path d='M27 23h10v9h9v10h-9v9H27v-9h-9V32h9z' fill='#e2574c' {Pen}/>"),
        VIPDormitory = new($"<g transform='translate(0 6)'>{BedShape}</g><path d='M30 25V8l7 6 6-9 6 9 7-6v17z' fill='#ffc93c' {Pen}/>"),
        Library = new($"<rect x='7' y='12' width='14' height='45' rx='2' fill='#e2574c' {Pen}/><rect x='21' y='6' width='13' height='51' rx='2' fill='#3b8fd0' {Pen}/><path d='M37 13l13-3 9 43-13 3z' fill='#ffc93c' {Pen}/><path d='M11 21h6M11 27h6M25 16h5M25 22h5' stroke='#fff' stroke-width='3.5' stroke-linecap='round'/>"),
        Park = new($"<g transform='translate(-9 -2) scale(.9)'>{TreeShape}</g><path d='M28 40h32M28 48h32' stroke='#5a2f1c' stroke-width='9' stroke-linecap='round'/><path d='M28 40h32M28 48h32' stroke='#c98b52' stroke-width='3.5' stroke-linecap='round'/><path d='M32 50v9M56 50v9' {Open}/>"),
        Farm = new($"<path d='M8 58V29L19 13h26l11 16v29z' fill='#e2574c' {Pen}/><path d='M5 31L18 11h28l13 20' {Open}/><path d='M21 58V37h22v21z' fill='#fff6e0' {Pen}/><path d='M21 37l22 21M43 37L21 58' {Open}/><circle cx='32' cy='24' r='5' fill='#fff6e0' {Pen}/>"),
        BrewingHouse = new(BarrelShape),
        Arsenal = new(Shield),
        GiftReception = new($"<path d='M3 40h58v8H3z' fill='#c98b52' {Pen}/><rect x='7' y='47' width='50' height='12' fill='#e2574c' {Pen}/><rect x='17' y='19' width='30' height='21' rx='3' fill='#7e5aa6' {Pen}/><path d='M28 19h8v21h-8z' fill='#ffd35a' {Pen}/><path d='M32 19C22 19 20 8 25 7c5 0 7 6 7 12 0-6 2-12 7-12 5 1 3 12-7 12z' fill='#ffd35a' {Pen}/>"),
        E_Dormitory = new($"<path d='M9 58V32l23-19 23 19v26z' fill='#fff6e0' {Pen}/><path d='M5 33l27-22 27 22' stroke='#5a2f1c' stroke-width='11' stroke-linecap='round' stroke-linejoin='round' fill='none'/><path d='M5 33l27-22 27 22' stroke='#d9a441' stroke-width='5' stroke-linecap='round' stroke-linejoin='round' fill='none'/><g transform='translate(17 32) scale(.46)'>{BedShape}</g>");
}
