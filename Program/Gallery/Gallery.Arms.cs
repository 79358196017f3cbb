namespace Play;

public static partial class Gallery
{
    /// <summary>The work of smiths from the first to the best, worn by soldiers, in racks, and while it takes shape.</summary>
    [Wide]
    public static void Arms(Stage stage)
    {
        const int Skills = 5, PerBoard = 4;
        Ground(stage, 7.2f);
        for (int skill = 1; skill <= Skills; skill++)
            foreach (float yaw in (float[])[150, -30])
            {
                var soldier = Put(CharacterType.Soldier, 2.2f * skill - 1.9f + (yaw < 0 ? 1 : 0), 0.45f);
                soldier.Yaw = yaw;
                foreach (var weapon in Weapons.Names) soldier.characterBody.ShowWeapon(weapon, skill);
            }
        for (int kind = 0; kind < Weapons.Names.Length; kind++)
        {
            var name = Weapons.Names[kind];
            var rack = new Node { At = Spot(2 * kind + 0.6f, 1.9f), Children = [new Model(Furniture.WeaponRacks[2])] };
            stage.Root.Add(rack);
            for (int i = 0; i < Skills; i++)
            {
                var weapon = rack.Add(new Model(Weapons.Find(name, i + 1)!.Shape) { At = new(0.43f * (i % PerBoard) - 0.645f, i < PerBoard ? 0.82f : 0.14f,
                    -0.02f), Yaw = 180 });
                Weapons.Display(weapon.Node, name);
            }
            for (int moment = 0; moment < 4; moment++)
            {
                var lying = new Model(Weapons.Find(name, 3)!.Shape);
                Weapons.Lay(lying.Node, name);
                stage.Root.Add(new GlowingPiece(lying) { Done = moment / 3f,
                    At = Spot(2 * kind + 0.2f + 0.5f * (moment % 2), 3 + 0.35f * (moment / 2)) + Vector3.UnitY * 0.3f });
            }
        }
        stage.Play(seconds: 1.3f);
    }
}
