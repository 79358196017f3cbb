namespace Game;

// The theme of the house, for great moments. The music steps back while they last.
public static partial class Sounds
{
    public static readonly Clip
        // A building has become larger.
        Enlarged = Write(Great, tune =>
        {
            tune.Play(Harp, 0.05f, "1,5,1351'3'", strength: 0.6f, side: -0.3f);
            tune.Play(Harp, 0.13f, "3-5-1'--2'3'-----", strength: 0.9f, side: 0.2f, at: 0.35f);
            tune.Play(Bell, 0.13f, "3-5-1'--2'3'-----", strength: 0.5f, side: 0.2f, at: 0.35f);
            tune.Play(Piano, 0.13f, "1-----6,-1-----", strength: 0.4f, at: 0.35f);
            tune.Play(Piano, 0.13f, "5,-----3-5-----", strength: 0.3f, at: 0.35f);
            tune.Play(Voice.Bass, 0.13f, "1,,-----6,,-1,,-----", strength: 0.35f, at: 0.35f);
        }),

        // The house has another star.
        StarLevel = Write(Great, tune =>
        {
            tune.Play(Bell, 0.13f, "3-5-1'--2' 3'-2'-5'-------", strength: 0.7f, side: 0.2f);
            tune.Play(Celesta, 0.065f, "................................ 1'2'3'5'6'1''3''5''", strength: 0.35f, side: 0.5f);
            tune.Play(Harp, 0.13f, "1,5,135315 6,,3,6,1 1,5,135", strength: 0.35f, side: -0.3f);
            tune.Play(Voice.Bass, 0.13f, "1,,-------6,,---1,,-------", strength: 0.35f);
        }),

        // A card is turned over, and it is a rare one.
        EpicCard = Write(Great, tune =>
        {
            tune.Play(Harp, 0.06f, "6,,1,3,5,6,1 3 5 6 1'3'5'6'", strength: 0.5f, side: -0.3f);
            tune.Play(Voice.Choir, 0.12f, "6,,------1,------------", strength: 0.3f);
            tune.Play(Voice.Choir, 0.12f, "3,-------5,------------", strength: 0.3f);
            tune.Play(Voice.Choir, 0.12f, "1--------3------------", strength: 0.3f);
            tune.Play(Bell, 0.12f, "3-5-1'--5'--3'------", strength: 0.7f, side: 0.2f, at: 0.84f);
            tune.Play(Celesta, 0.12f, "3-5-1'--5'--3'------", strength: 0.6f, side: 0.3f, at: 0.84f);
        });
}
