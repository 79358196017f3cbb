using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class CarTests
{
    private static readonly Vector3 Size = new(1.6f, 1.5f, 3);

    private readonly Stage stage = new();
    private readonly List<string> log = [];

    [Theory]
    [InlineData(60)]
    [InlineData(7)]
    public void A_vehicle_ends_on_its_last_point_looking_the_way_it_came(int framesPerSecond)
    {
        var car = Add();
        car.speed = 4;
        car.Move(new(0, 0, 10), new(0, 0, 10.005f), new(8, 0, 10)).Then(() => log.Add("there"));
        float sharpest = 0;
        var last = car.Node.Forward;
        for (int i = 0; i < 6 * framesPerSecond; i++)
        {
            stage.Frame(1f / framesPerSecond);
            sharpest = MathF.Max(sharpest, float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector3.Dot(last, car.Node.Forward), -1, 1))));
            last = car.Node.Forward;
        }
        Assert.Equal("there", Assert.Single(log));
        AssertNear(new(8, 0, 10), car.Position);
        AssertNear(Vector3.UnitX, car.Node.Forward);
        Assert.InRange(sharpest, 0, 250f / framesPerSecond); // it turns through the corner, not in it
    }

    [Fact]
    public void The_shortest_drive_is_half_a_length_and_backwards_the_nose_looks_back()
    {
        var car = Add();
        car.Move(new Vector3(0, 0, 1));
        stage.Play(seconds: 3);
        AssertNear(new(0, 0, 1.5f), car.Position);

        car.Move([new(0, 0, -4)], frontMove: false);
        stage.Play(seconds: 8);
        AssertNear(new(0, 0, -4), car.Position);
        AssertNear(Vector3.UnitZ, car.Node.Forward);
    }

    [Fact]
    public void Its_owner_hears_of_the_stop_first_and_may_send_it_on_when_it_arrives()
    {
        var car = Add();
        car.moveCallback = _ => log.Add("go");
        car.stopCallback = _ => log.Add("stop");
        car.Move(new Vector3(0, 0, 9)).Then(() => log.Add("never"));
        stage.Play(seconds: 0.5f);
        car.Move(new Vector3(0, 0, 3)).Then(() =>
        {
            log.Add("there");
            car.Move(new Vector3(0, 0, 8)).Then(() => log.Add("and further"));
        });
        (car.speed, car.SpeedRatio) = (2, 2);
        stage.Play(seconds: 9);
        Assert.Equal(["go", "go", "stop", "there", "go", "stop", "and further"], log);
    }

    [Fact]
    public void It_stops_for_people_before_it_and_for_vehicles_that_came_earlier()
    {
        var (first, second, handcart) = (Add(), Add(new(20, 0, 0)), Add(new(40, 0, 0), CarType.Handcart));
        var rider = CharacterManager.Instance.CreateCharacter(default, CharacterType.VIP);
        second.Board(rider, second.Node.Find<Carriage>()!.BusSeat.gameObjects[0]); // who sits in it stops nobody
        var behind = CharacterManager.Instance.CreateCharacter(new(20, 0, -1.4f), CharacterType.Civilian);
        var before = CharacterManager.Instance.CreateCharacter(new(20, 0, 4), CharacterType.Civilian);
        second.Move(new Vector3(20, 0, 12));
        stage.Play(seconds: 6);
        Assert.True(second.stopMove);
        Assert.InRange(second.Position.Z, 1.5f, 2.6f);

        behind.Position = second.Position - 1.4f * Vector3.UnitZ;
        before.Position = new(30, 0, 0);
        stage.Play(seconds: 0.5f);
        Assert.False(second.stopMove);

        first.Position = new(20, 0, 9);
        first.Move(new Vector3(20, 0, 30));
        first.speed = 0.1f;
        stage.Play(seconds: 8);
        Assert.Equal((true, false), (second.stopMove, first.stopMove));
        first.OpenCollider(false); // nobody looks out for it any more
        stage.Play(seconds: 8);
        Assert.False(second.stopMove);

        handcart.Move(new Vector3(40, 0, 6));
        second.Position = new(40, 0, 4);
        stage.Play(seconds: 7);
        Assert.Equal(6, handcart.Position.Z, 0.1f); // it never yields
    }

    private Car Add(Vector3 at = default, CarType type = CarType.Car)
    {
        var car = new Car(type, new Carriage(), Size) { At = at };
        stage.Root.Add(car);
        return car;
    }

    private static void AssertNear(Vector3 expected, Vector3 found) => Assert.True(Vector3.Distance(expected, found) < 0.02f, $"{found} instead of {expected}");
}
