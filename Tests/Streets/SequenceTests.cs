using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class SequenceTests
{
    private readonly Stage stage = new();
    private readonly List<string> log = [];

    [Fact]
    public void Everybody_plays_his_part_in_step_and_is_free_afterwards()
    {
        var player = new SequencePlayer { At = new(10, 0, 0) };
        stage.Root.Add(player);
        var (nun, child) = (CharacterManager.Instance.CreateNuns(CharacterType.Nun), CharacterManager.Instance.CreateCharacter(default, CharacterType.Civilian));
        stage.Play(seconds: 0.1f);
        nun.PlayAnimation("Idle");
        player.Bind("nun", nun.Node.Find<Figure>()!);
        player.Bind("nobody's", new Figure(Motions.Idle));

        var dance = new Sequence(2, new Track("nun", Motions.Find("Talk1")), new Track("child", Motions.Find("Walk")) { Way = share => (new(0, 0, 4 * share), 0) });
        player.Play(dance).Then(() => log.Add("over"));
        stage.Play(seconds: 1);
        player.Bind("child", child.Node.Find<Figure>()!); // comes late and joins in where the others are
        Assert.Equal(2, child.Position.Z, 0.1f);
        Assert.Equal(("Talk1", "Walk"), (Shown(nun), Shown(child)));
        stage.Play(seconds: 1.1f);
        Assert.Equal((new Vector3(10, 0, 4), "over"), (child.Position, Assert.Single(log)));

        nun.PlayAnimation("Idle");
        Assert.Equal("Idle", Shown(nun));
        Assert.Null(player.Current);
    }

    [Fact]
    public void A_way_through_many_points_takes_its_time_and_tells_of_each()
    {
        var kite = new Model(Furniture.SitePost);
        stage.Root.Add(kite);
        kite.MoveAlong([new(0, 0, 3), new(0, 0, 3), new(1, 0, 3)], seconds: 4, point => log.Add($"{point} at {kite.Position.Z:0}")).Then(() => log.Add("end"));
        stage.Play(seconds: 1.5f);
        Assert.Equal(1.5f, kite.Position.Z, 0.1f);
        stage.Play(seconds: 2.6f);
        Assert.Equal(["0 at 3", "1 at 3", "2 at 3", "end"], log);
        Assert.Equal(new Vector3(1, 0, 3), kite.Position);
    }

    private static string Shown(Character person) => person.Node.Find<Figure>()!.Motion.Name;
}
