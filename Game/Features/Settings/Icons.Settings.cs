namespace Game;

public static partial class Icons
{
    public static readonly Icon Picture = new($"<rect x='6' y='10' width='52' height='44' rx='6' fill='#bfe6f3' {Pen}/><path d='M8 46l14-16 11 12 8-8 15 14v3c0 2-1 3-3 3H11c-2 0-3-1-3-3z' fill='#7cc45a' {Pen}/><circle cx='44' cy='22' r='6' fill='#ffc93c' {Pen}/>");
}
