using System.Text.RegularExpressions;

namespace Game;

// Names for people nobody has named.
public static partial class ToolUtility
{
    // What stands here more often is drawn more often.
    private static readonly string[]
        Vowels = "a,a,a,a,a,e,e,e,e,e,e,e,e,e,e,e,i,i,i,o,o,o,u,y,ee,ee,ea,ea,ey,eau,eigh,oa,oo,ou,ough,ay".Split(','),
        Common = "s,s,s,s,t,t,t,t,t,n,n,r,l,d,sm,sl,sh,sh,th,th,th".Split(','),
        Initial = "sh,sh,st,st,b,c,f,g,h,k,l,m,p,p,ph,wh".Split(','),
        Doubled = "x,ss,ss,ch,ch,ck,ck,dd,kn,rt,gh,mm,nd,nd,nn,pp,ps,tt,ff,rr,rk,mp,ll".Split(','),
        Rare = "j,j,j,v,v,w,w,w,z,qu,qu".Split(',');

    private static readonly int[] Syllables = [2, 2, 2, 2, 2, 2, 3, 3, 3, 4];

    public static string GenerateSurname()
    {
        var name = "";
        int count = Draw(Syllables);
        for (int i = 0; i < count && !IsLongEnough(name); i++)
        {
            int roll = Roll();
            name += Draw(roll < 775 ? Common : i >= 1 && roll < 875 ? Doubled : roll <= 984 ? Initial : Rare) + Draw(Vowels);
        }

        int end = Roll() + (name.Length < 7 ? 10 : -25) * name.Length;
        if (end >= 860 && (name.Length <= 4 || SoftEnd().IsMatch(name))) return "Mc" + Capital(name);
        return Capital(name + end switch
        {
            < 400 => "",
            <= 774 => Draw(Common),
            <= 824 => Draw(Initial),
            < 840 => "ski",
            < 860 => "son",
            _ => "ez",
        });
    }

    // Longer names get another syllable less and less often.
    private static bool IsLongEnough(string name) => name.Length >= 5 && (Roll() < 800 || (name.Length >= 7 && (Roll() < 950 || name.Length > 7)));

    private static int Roll() => Stage.Current.Random.Next(1000);
    private static T Draw<T>(T[] list) => list[Stage.Current.Random.Next(list.Length)];
    private static string Capital(string name) => char.ToUpperInvariant(name[0]) + name[1..];

    [GeneratedRegex("(.+)(ay|e|ee|ea|oo)$")]
    private static partial Regex SoftEnd();
}
