namespace Game;

// What people show over their heads.
public static partial class Icons
{
    private const string Yellow = "#ffd04a", Ink = "fill='#5a2f1c'",
    Line = "stroke='#5a2f1c' stroke-width='3.5' stroke-linecap='round' stroke-linejoin='round' fill='none'";
    private const string Eyes = $"<circle cx='23' cy='28' r='3.6' {Ink}/><circle cx='41' cy='28' r='3.6' {Ink}/>";
    private const string Shut = $"<path d='M18 29q5 4 9 0M37 29q5 4 9 0' {Line}/>", Merry = $"<path d='M18 30q5-7 9 0M37 30q5-7 9 0' {Line}/>";
    private const string Wide = $"<circle cx='23' cy='28' r='6' fill='#fff' {Pen}/><circle cx='41' cy='28' r='6' fill='#fff' {Pen}/><circle cx='23' cy='29' r='2' {Ink}/><circle cx='41' cy='29' r='2' {Ink}/>";
    private const string Smile = $"<path d='M20 39q12 11 24 0' {Line}/>", Grin = $"<path d='M19 38h26c0 15-26 15-26 0z' fill='#fff' {Pen}/>", Frown = $"<path d='M21 46q11-10 22 0' {Line}/>";
    private const string Gasp = $"<ellipse cx='32' cy='45' rx='6' ry='7' fill='#8c3b32' {Pen}/>", Chatter = $"<path d='M19 44l5-4 5 4 5-4 5 4 5-4' {Line}/>";
    private const string No = "<path d='M10 54L54 10' stroke='#d9433b' stroke-width='7' stroke-linecap='round'/>";
    private const string Bunk = $"<path d='M8 22v32M8 46h48v8' {Line}/><rect x='10' y='34' width='46' height='12' rx='4' fill='#7e5aa6' {Pen}/><rect x='12' y='27' width='16' height='10' rx='4' fill='#fff' {Pen}/>";

    private static readonly Dictionary<EmojiType, Icon> Emoji = new()
    {
        [EmojiType.Happy] = Face(Merry + Smile),
        [EmojiType.Grinning] = Face(Eyes + Grin),
        [EmojiType.Smiling] = Face(Eyes + Smile),
        [EmojiType.Partying] = Face($"{Merry}{Grin}<path d='M20 13L34 1l5 15z' fill='#e2574c' {Pen}/><circle cx='10' cy='14' r='3' fill='#4cc3ee'/><circle cx='54' cy='12' r='3' fill='#7fc45a'/>"),
        [EmojiType.Angry] = Face($"{Eyes}{Frown}<path d='M16 20l11 5M48 20l-11 5' {Line}/>", "#ff7a5c"),
        [EmojiType.Slightly] = Face($"{Eyes}<path d='M22 44q10-5 20 0' {Line}/>"),
        [EmojiType.Sleep] = Face($"{Shut}<path d='M27 43h8' {Line}/><path d='M44 4h12L45 18h13' stroke='#3f6fa8' stroke-width='4' fill='none' stroke-linejoin='round'/>"),
        [EmojiType.Yawning] = Face(Shut + Gasp),
        [EmojiType.ColdFace] = Face(Eyes + Chatter, "#9fd8f5"),
        [EmojiType.Fearful] = Face(Wide + Chatter, "#c9dff0"),
        [EmojiType.Flexed] = new($"<path d='M10 50c-3-14 2-30 10-42 5-3 14-1 14 5l-3 6-7 1-2 10c6-5 16-6 22-1 9 7 8 20-1 25-10 5-24 5-33-4z' fill='#f3c9a5' {Pen}/><path d='M26 34c4 4 5 8 3 12' {Line}/>"),
        [EmojiType.Symbols] = Face($"<path d='M16 20l11 5M48 20l-11 5' {Line}/>{Eyes}<rect x='10' y='36' width='44' height='15' rx='5' fill='#4a2b22'/><path d='M17 40l6 7M23 40l-6 7M30 39v9M34 39v9M27 42h10M27 46h10M46 39v5M46 47v1' stroke='#fff' stroke-width='2.6' stroke-linecap='round'/>", "#ff7a5c"),
        [EmojiType.Dead] = new($"<path d='M8 30C8 2 56 2 56 30c0 8-4 12-9 14v12H17V44c-5-2-9-6-9-14z' fill='#fff' {Pen}/><circle cx='22' cy='31' r='6.5' {Ink}/><circle cx='42' cy='31' r='6.5' {Ink}/><path d='M27 48v8M37 48v8M32 38v4' {Line}/>"),
        [EmojiType.Knife] = new($"<path d='M12 52L40 12c12 2 14 14 4 22L22 52z' fill='#dfe8ee' {Pen}/><path d='M8 58l10-12 8 6-9 9c-4 3-10 1-9-3z' fill='#9a6238' {Pen}/>"),
        [EmojiType.FallIll] = Face($"{Shut}{Frown}<path d='M40 44l16 10' stroke='#fff' stroke-width='7' stroke-linecap='round'/><path d='M42 45l9 6' stroke='#d9433b' stroke-width='3' stroke-linecap='round'/>", "#b3d67a"),
        [EmojiType.smiling_face] = Face($"{Smile}<path d='M23 34c-16-10-6-18 0-11 6-7 16 1 0 11zM43 34c-16-10-6-18 0-11 6-7 16 1 0 11z' fill='#e2424f'/>"),
        [EmojiType.NeedBed] = new(Bunk),
        [EmojiType.Syringe] = new($"<path d='M14 40L38 16l10 10-24 24z' fill='#cfe9f5' {Pen}/><path d='M22 40l10-10 6 6-10 10z' fill='#e2574c'/><path d='M18 46L5 59M43 21l8-8M46 8l10 10M34 12l18 18' {Line}/>"),
        [EmojiType.Pill] = new($"<path d='M14 50c-9-9-6-16 0-22l14-14c8-8 16-6 22 0s8 14 0 22L36 50c-8 8-16 6-22 0z' fill='#fff' {Pen}/><path d='M21 21l22 22-7 7c-8 8-16 6-22 0s-8-14 0-22z' fill='#e2574c' {Pen}/>"),
        [EmojiType.Stethoscope] = new($"<path d='M14 8v16c0 16 22 16 22 0V8M25 36v6c0 18 26 16 26-2v-6' stroke='#3f6fa8' stroke-width='5' fill='none' stroke-linecap='round'/><circle cx='51' cy='28' r='7' fill='#dfe8ee' {Pen}/>"),
        [EmojiType.Wheat] = new($"<path d='M32 60V20' {Line}/><g fill='#f2b93b' {Pen}><ellipse cx='32' cy='12' rx='6' ry='9'/><ellipse cx='21' cy='24' rx='6' ry='9' transform='rotate(-30 21 24)'/><ellipse cx='43' cy='24' rx='6' ry='9' transform='rotate(30 43 24)'/><ellipse cx='21' cy='40' rx='6' ry='9' transform='rotate(-30 21 40)'/><ellipse cx='43' cy='40' rx='6' ry='9' transform='rotate(30 43 40)'/></g>"),
        [EmojiType.Sword] = new($"<path d='M56 8l-4 14-24 24-10-10L42 12z' fill='#dfe8ee' {Pen}/><path d='M12 34l18 18M20 44L8 56' stroke='#9a6238' stroke-width='7' stroke-linecap='round'/>"),
        [EmojiType.NeedVipBed] = new($"{Bunk}<path d='M30 22l-3-15 8 6 5-9 5 9 8-6-3 15z' fill='#ffc93c' {Pen}/>"),
        [EmojiType.Eat_1] = new($"<path d='M6 32h52c0 14-9 22-17 24H23C15 54 6 46 6 32z' fill='#f4ead5' {Pen}/><path d='M12 32c4-7 36-7 40 0z' fill='#e08a3c' {Pen}/><path d='M24 20q-4-5 0-10M36 20q-4-5 0-10' {Line}/>"),
        [EmojiType.Eat_2] = new($"<path d='M8 26C8 8 56 8 56 26c0 5-3 7-5 8v20H13V34c-2-1-5-3-5-8z' fill='#e2a861' {Pen}/><path d='M22 22l6 6M34 20l6 6' {Line}/>"),
        [EmojiType.NeedSpace] = new($"<path d='M18 8v30h28V8M18 38v18M46 38v18' {Line}/><rect x='16' y='32' width='32' height='10' rx='3' fill='#c98b52' {Pen}/>{No}"),
        [EmojiType.Terrified_1] = Face(Wide + Gasp, "#c9dff0"),
        [EmojiType.Terrified_2] = new($"<path d='M10 46c0-16 12-24 26-24 12 0 20 8 20 14 0 8-10 12-20 12z' fill='#a9a4ad' {Pen}/><circle cx='34' cy='20' r='9' fill='#d9b7bd' {Pen}/><circle cx='46' cy='33' r='2.6' {Ink}/><path d='M10 46c-8 2-6 12 4 10' {Line}/>"),
        [EmojiType.KnifeTable] = new($"<circle cx='32' cy='32' r='17' fill='#fff' {Pen}/><circle cx='32' cy='32' r='9' fill='#f2d9a8'/><path d='M8 8v14M4 8v9c0 6 8 6 8 0V8M8 24v32M56 8c-6 6-5 20 0 24v24' {Line}/>"),
        [EmojiType.LiveHouseRunOut_1] = new($"<path d='M12 16h30v38H12z' fill='#dff1f7' {Pen}/><path d='M42 24h10v20H42' {Line}/>{No}"),
        [EmojiType.NeedCart] = new($"<path d='M4 22h56' {Line}/><rect x='10' y='20' width='44' height='13' rx='4' fill='#fff' {Pen}/><path d='M32 21v11M26.5 26.500h11' stroke='#d9433b' stroke-width='4' stroke-linecap='round'/><circle cx='32' cy='44' r='12' fill='#c98b52' {Pen}/><circle cx='32' cy='44' r='3.500' {Ink}/>"),
        [EmojiType.LiveHouseRunOut_2] = Face($"{Shut}{Frown}<path d='M14 34c-5 7-5 11 0 11s5-4 0-11z' fill='#4cc3ee' {Pen}/>"),
    };

    /// <summary>The icon of a sign that people show.</summary>
    public static Icon Of(EmojiType type) => Emoji[type];

    private static Icon Face(string features, string colour = Yellow) => new($"<circle cx='32' cy='33' r='25' fill='{colour}' {Pen}/>{features}");
}
