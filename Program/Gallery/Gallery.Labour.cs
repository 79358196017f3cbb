namespace Play;

public static partial class Gallery
{
    /// <summary>The work of smiths, brewers, doctors, nurses and of a soldier who believes in himself, each at six moments.</summary>
    [Wide]
    public static void Labour(Stage stage)
    {
        const int Moments = 6;
        (string Motion, CharacterType Who, PropName Prop, Shape Thing, Vector3 Ahead)[] rows =
        [
            ("Hammering", CharacterType.ArsenalMaker, PropName.Hammer, Furniture.Anvils[2], new(0, 0, 0.62f)),
            ("Stirring", CharacterType.Winemaker, PropName.MixStick, Furniture.Vessels[2], new(0, -Furniture.GangwayHeight, 0.98f)),
            ("Operation_1", CharacterType.Doctor, PropName.None, Furniture.SickBeds[2], MedicalRoom.BedToDoctor),
            ("Tugging", CharacterType.Soldier, PropName.None, Furniture.SwordInStone, new(0, 0, 0.62f)),
        ];
        List<(Figure Figure, string Motion, float Share)> shown = [];
        Ground(stage, 7.2f);
        for (int i = 0; i < Moments; i++)
        {
            float share = i / (float)Moments;
            for (int row = 0; row < rows.Length; row++)
            {
                var (motion, who, prop, thing, ahead) = rows[row];
                var at = Spot(2.05f * i + 0.75f, 0.84f * row + 0.28f);
                var person = Pose(at, who, Back, motion, share);
                if (prop != PropName.None) person.cProp.ShowProp(prop);
                stage.Root.Add(new Model(thing) { At = at + ahead * new Vector3(1, 1, -1), Yaw = thing == rows[2].Thing ? Back : Ahead });
                shown.Add((person.Node.Find<Figure>()!, motion, share));
            }
            shown.Add((Push(Spot(2.05f * i + 0.4f, 3.85f), Aside).Node.Find<Figure>()!, "PushCart", share));
        }
        stage.Play(seconds: 1);
        foreach (var (figure, motion, share) in shown) figure.Show(Motions.Find(motion), share);
    }
}
