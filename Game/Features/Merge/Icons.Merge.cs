namespace Game;

// The roofs of the stalls, one scallop at a time.
public static partial class Icons
{
    public static Icon Awning(string cloth, string shade) =>
        new($"<path d='M1 2h62v34a31 26 0 0 1-62 0z' fill='{cloth}' {Pen}/><path d='M3 30c0 14 8 28 29 28s29-14 29-28c-2 12-12 20-29 20S5 42 3 30z' fill='{shade}'/>");

    /// <summary>Snow lies on it.</summary>
    public static Icon SnowyAwning(string cloth, string shade) =>
        new($"<path d='M1 2h62v34a31 26 0 0 1-62 0z' fill='{cloth}' {Pen}/><path d='M3 30c0 14 8 28 29 28s29-14 29-28c-2 12-12 20-29 20S5 42 3 30z' fill='{shade}'/><path d='M-4-4h72v21c-8 8-15 8-19 1-4 12-13 12-17 1-5 8-12 7-15-1-4 7-13 7-21-1z' fill='#fff' stroke='#9cc3da' stroke-width='2.5'/>");
}
