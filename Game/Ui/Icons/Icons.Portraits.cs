namespace Game;

// Faces: of those who manage the buildings (Director_1 and on), and of those a player can be (UserHead_1 and on).
public static partial class Icons
{
    private const string ShortHair = "M15 24C13 2 51 2 49 24c-6-1-9-4-11-8-5 6-14 8-23 8z", Parted = "M15 26C10 3 54 3 49 26c-4-3-9-8-12-14-4 8-13 11-22 14z";
    private const string Fringe = "M14 26C12 2 52 2 50 26c-2-2-3-4-4-7H18c-1 3-2 5-4 7z", Bald = "";

    private const string Long = "<path d='M12 27C8 1 56 1 52 27l3 22H9z' fill='HAIR' PEN/>", Bun = "<circle cx='32' cy='7' r='7' fill='HAIR' PEN/>";
    private const string Curls = "<g fill='HAIR' PEN><circle cx='15' cy='22' r='8'/><circle cx='49' cy='22' r='8'/><circle cx='21' cy='11' r='9'/><circle cx='43' cy='11' r='9'/></g>";

    private const string Glasses = "<g fill='#fff' fill-opacity='.6' stroke='#5a2f1c' stroke-width='3'><circle cx='25' cy='29' r='6'/><circle cx='39' cy='29' r='6'/></g>";
    private const string Moustache = "<path d='M32 34c-3-2-8-1-10 3 4 1 8 1 10-1 2 2 6 2 10 1-2-4-7-5-10-3z' fill='HAIR'/>";
    private const string Beard = "<path d='M17 28c1 10 4 18 15 18s14-8 15-18c-4 5-8 6-15 6s-11-1-15-6z' fill='HAIR' PEN/><path d='M29 38h6' stroke='#5a2f1c' stroke-width='3' stroke-linecap='round'/>";
    private const string TopHat = "<path d='M18 14V2h28v12z' fill='#35406b' PEN/><path d='M10 15h44' stroke='#5a2f1c' stroke-width='8' stroke-linecap='round'/><path d='M11 15h42' stroke='#35406b' stroke-width='3' stroke-linecap='round'/><path d='M19 10h26' stroke='#e2574c' stroke-width='4'/>";
    private const string Beret = "<path d='M10 16C10 2 54 0 54 15c0 5-44 6-44 1z' fill='#e2574c' PEN/><path d='M32 5V1' PEN/>";
    private const string Straw = "<path d='M4 19c8 5 48 5 56 0-4-4-9-4-13-5C45 0 19 0 17 14c-4 1-9 1-13 5z' fill='#ffd98a' PEN/>";
    private const string Toque = "<path d='M17 21c-12-3-9-17 2-15 5-8 21-8 26 0 11-2 14 12 2 15z' fill='#fff' PEN/>";
    private const string Coronet = "<path d='M17 17V2l8 6 7-7 7 7 8-6v15z' fill='#ffc93c' PEN/>";
    private const string Flower = "<g fill='#f59ac4' PEN><circle cx='47' cy='14' r='6'/></g><circle cx='47' cy='14' r='2' fill='#ffe28a'/>";
    private const string Ribbon = "<path d='M40 9l12-6v13zM40 9L29 3v13z' fill='#e2574c' PEN/>";
    private const string Veil = "<path d='M32 3c20 0 25 20 22 40l-9 3c3-14 3-28-13-28S16 32 19 46l-9-3C7 23 12 3 32 3z' fill='#35406b' PEN/><path d='M17 26c2-11 28-11 30 0' stroke='#fff' stroke-width='5' fill='none' stroke-linecap='round'/>";

    /// <summary>Robe, hair, how it falls, what lies behind the face and what before it.</summary>
    private static readonly (string Robe, string Hair, string Cut, string Behind, string Before)[] Faces =
    [
        ("#3f7d6b", "#5b3a24", ShortHair, "", Glasses), ("#7e5aa6", "#35406b", Bald, "", Veil), ("#ffffff", "#8a4a2a", ShortHair, "", Toque + Moustache),
        ("#e2574c", "#d9a441", Parted, Long, Flower), ("#3b8fd0", "#8e8a86", Bald, "", Beard + TopHat), ("#f59ac4", "#b0562c", Parted, Bun + Long, ""),
        ("#6fc24a", "#5b3a24", Bald, "", Beard + Straw), ("#8c4b32", "#3a2b28", Fringe, Curls, ""), ("#35406b", "#c9c2b6", ShortHair, "", Moustache + Glasses),
        ("#f5a623", "#3a2b28", Fringe, Long, Ribbon), ("#a98bd0", "#d9a441", ShortHair, "", Coronet), ("#c8683f", "#5b3a24", Parted, Curls, Beret),
        ("#4cc3ee", "#b0562c", ShortHair, "", Beard), ("#5fa8a0", "#8a4a2a", Parted, Bun, Glasses), ("#b5654a", "#e8cb9b", Fringe, Long, Beret),
        ("#7cc4f2", "#3a2b28", ShortHair, "", TopHat + Moustache), ("#d9b27a", "#c9c2b6", Fringe, Bun + Curls, Glasses), ("#e08a5c", "#3a2b28", Parted, Long, Coronet),
        ("#4ba03a", "#b0562c", Fringe, Curls, Straw), ("#5b3a6e", "#8e8a86", Parted, Long, ""), ("#9aa3b5", "#5b3a24", Bald, "", Moustache),
        ("#c23b3b", "#3a2b28", ShortHair, "", Beard + Beret), ("#ffc93c", "#d9a441", Fringe, Bun + Long, Flower), ("#3f7d6b", "#e8cb9b", ShortHair, Curls, Ribbon),
    ];

    private static IEnumerable<KeyValuePair<string, Icon>> Portraits()
    {
        for (int i = 0; i < Faces.Length; i++)
        {
            var (robe, hair, cut, behind, before) = Faces[i];
            var face = Colour($"{behind}<path d='M7 59c0-16 10-21 25-21s25 5 25 21z' fill='{robe}' PEN/><circle cx='32' cy='27' r='16' fill='#f3c9a5' PEN/>", hair)
                + Colour($"{(cut == Bald ? "" : $"<path d='{cut}' fill='HAIR' PEN/>")}<path d='M26 29v2M38 29v2' stroke='#3a2116' stroke-width='4.5' stroke-linecap='round'/>{before}", hair);
            yield return new($"Director_{i + 1}", new Icon(face));
            yield return new($"UserHead_{i + 1}", new Icon($"<circle cx='32' cy='32' r='29' fill='{Backs[i % Backs.Length]}' {Pen}/><g transform='translate(7 8) scale(.78)'>{face}</g>"));
        }
    }

    private static readonly string[] Backs = ["#ffe9a8", "#bfe3f7", "#dff1c4", "#f9d3df", "#dccbf0"];

    private static string Colour(string drawing, string hair) => drawing.Replace("HAIR", hair).Replace("PEN", Pen);
}
