using System.Numerics;
using Engine;

namespace Tests;

public sealed class ContactTests
{
    private readonly Stage stage = new();

    [Fact]
    public void A_box_is_told_who_enters_stays_and_leaves_but_not_who_is_switched()
    {
        var log = new List<string>();
        var room = Box("Room", new(2, 2, 2), new(5, 0, 0));
        Box("Street", new(50, 1, 50), default);
        var walker = stage.Root.Add(new Trigger(new(0.5f, 1, 0.5f))
        {
            Notices = ["Room"],
            Entered = _ => log.Add("in"),
            Touches = _ => log.Add("stays"),
            Left = _ => log.Add("out"),
        });

        StepTo(3.5f);
        StepTo(4.1f);
        StepTo(5.2f);
        StepTo(6.5f);
        Assert.Equal(["in", "stays", "out"], log);

        log.Clear();
        StepTo(5);
        room.Active = false;
        StepTo(5);
        room.Active = true;
        StepTo(5);
        Assert.Equal(["in", "in"], log);

        void StepTo(float x)
        {
            walker.Position = new(x, 0, 0);
            stage.Frame(0.02f);
        }
    }

    [Fact]
    public void Boxes_turn_with_their_nodes()
    {
        bool hasMet = false;
        Box("Car", new(0.2f, 1, 4), new(1, 0, 1)).Yaw = 45;
        var walker = stage.Root.Add(new Trigger(new(0.2f, 1, 0.2f)) { At = new(1.5f, 0, 0.5f), Notices = ["Car"], Entered = _ => hasMet = true });
        stage.Frame(0.02f);
        Assert.False(hasMet); // within the span of the car, but beside it

        walker.Position = new(2, 0, 2);
        stage.Frame(0.02f);
        Assert.True(hasMet);
    }

    [Fact]
    public void A_ray_meets_what_is_under_the_pointer_nearest_first()
    {
        stage.Camera.Target = new(3, 0, 4);
        var (house, person) = (Box("House", new(4, 3, 4), new(3, 0, 4)), Box("Character", new(1, 2, 1), new(4.5f, 0, 2)));
        Box("Character", new(1, 2, 1), new(-9, 0, 4));
        var pointer = stage.Camera.ToScreen(person.Position + Vector3.UnitY);

        Assert.Equal([person, house.Node], stage.Space.All(pointer).Select(hit => hit.Node));
        Assert.Equal(house.Node, stage.Space.Nearest(pointer, node => node.Tag == "House")?.Node);
        person.Active = false;
        Assert.Equal(house.Node, stage.Space.Nearest(pointer)?.Node);
    }

    private Collider Box(string tag, Vector3 size, Vector3 at)
    {
        var box = new Collider(size);
        stage.Root.Add(new Node(tag) { Tag = tag, At = at, Components = [box] });
        return box;
    }
}
