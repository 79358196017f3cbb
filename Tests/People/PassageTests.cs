using System.Numerics;
using Engine;
using Game;
using Play;

namespace Tests;

public sealed class PassageTests
{
    private const float Shoulder = 0.05f, Inside = 0.3f, Touch = 0.4f;

    private readonly Stage stage = new() { Random = new Random(1) };

    /// <summary>In a full house groups still merge into one another now and then where ways meet, but not for long.</summary>
    [Theory]
    [InlineData(false, 0.001)]
    [InlineData(true, 0.02)]
    public void Nobody_walks_through_ropes_benches_or_staff_and_hardly_anybody_through_strangers(bool isGrown, double mostInside)
    {
        if (isGrown) Gallery.Grown(stage);
        else
        {
            NoviceGuidance.Skip(2);
            stage.Load(() => Scenes.Open(2));
        }
        stage.Play(seconds: 3);
        var solids = new Solids(stage);
        var gifts = BuildManager.Instance.GetBuild(BuildUnitId.GiftReception)!;
        var (walked, inside) = (0, 0);
        HashSet<Character> last = [], touching = [];
        for (int i = 0; i < 3000; i++)
        {
            stage.Frame(1 / 15f);
            (last, touching) = (touching, []);
            var people = CharacterManager.Instance.characters.Where(person => person.Active).ToArray();
            var nun = people.Where(person => person.Type == CharacterType.Nun).MinBy(person => Vector3.Distance(person.Position, gifts.Position))!;
            Assert.All(people.Where(person => !person.IsWalking && person.GetNowAnimationName() != "PushCart"),
                person => Assert.True(person.Node.Find<Figure>()!.Asked.Stride == 0, $"{person.Type} walks on the spot at {person.Position}"));
            foreach (var person in people.Where(person => person.IsWalking || person.GetNowAnimationName() == "PushCart"))
            {
                walked++;
                if (person.Position.Y <= 0 /* else he climbs it */ && solids.Near(person.BodyPosition, Shoulder) is { } thing)
                {
                    touching.Add(person); // who steps aside in a bend may brush a corner, but only for a moment
                    if (last.Contains(person)) Assert.Fail($"{person.Type} walks through {NameOf(thing)} at {person.BodyPosition}. It needs another place.");
                }
                if (person != nun) Assert.InRange(Vector3.Distance(person.BodyPosition, nun.Position), Inside, float.MaxValue);
                inside += people.Count(other => Vector3.Distance(other.BodyPosition, person.BodyPosition) < Inside && LeaderOf(other) != LeaderOf(person));
            }
        }
        Assert.InRange((double)inside / walked, 0, mostInside);
    }

    [Fact]
    public void People_who_meet_on_open_ground_pass_on_the_right_and_still_arrive_where_they_wanted()
    {
        stage.Root.Add(Garden.Lawn());
        Character[] people = [.. Enumerable.Range(0, 2).Select(i => CharacterManager.Instance.CreateCivilian(new(24 * i - 12, 0, 0), cnumber: 0))];
        stage.Play(seconds: 0.1f);
        for (int i = 0; i < 2; i++) people[i].NavMove(people[1 - i].Position);
        float closest = float.MaxValue;
        for (int frame = 0; frame < 15 * 60; frame++)
        {
            stage.Frame(1 / 60f);
            closest = MathF.Min(closest, Vector3.Distance(people[0].Position, people[1].Position));
            if (MathF.Abs(people[0].Position.X) < 1) Assert.True(people[0].Position.Z < 0); // he goes towards +X
        }

        Assert.InRange(closest, 0.45f, 3);
        Assert.Equal([new(12, 0, 0), new Vector3(-12, 0, 0)], people.Select(person => person.Position));
    }

    [Theory]
    [InlineData(false, false, -1)]
    [InlineData(true, false, 1)]
    [InlineData(true, true, 0)]
    public void People_step_aside_where_there_is_room_and_arrive_when_they_would_have(bool isRightWalled, bool isLeftWalled, int side)
    {
        stage.Root.Add(new Scenery(mesh =>
        {
            mesh.Box(new(0, -1, 0), new(20, 1, 20), default, 0.1f);
            if (isRightWalled) mesh.Box(new(0, 0, -0.4f), new(6, 2, 0.1f), default);
            if (isLeftWalled) mesh.Box(new(0, 0, 0.4f), new(6, 2, 0.1f), default);
        }));
        Character[] people = [.. Enumerable.Range(0, 2).Select(i => CharacterManager.Instance.CreateCivilian(new(-4 * i, 0, 0), cnumber: 0))];
        double? arrival = null;
        people[1].LineMove(new Vector3(4, 0, 0)).Then(() => arrival = stage.Clock.World.Now);
        float closest = float.MaxValue, aside = 0;
        for (int frame = 0; frame < 5 * 60; frame++)
        {
            stage.Frame(1 / 60f);
            closest = MathF.Min(closest, Vector3.Distance(people[0].BodyPosition, people[1].BodyPosition));
            if (MathF.Abs(people[1].Position.X) < 0.1f) aside = people[1].BodyPosition.Z;
        }

        Assert.Equal(side, MathF.Sign(aside));
        Assert.Equal(side != 0, closest > Touch);
        Assert.InRange(arrival!.Value, 4, 4.1);
        Assert.Equal(new(4, 0, 0), people[1].BodyPosition);
    }

    private string NameOf(Scenery thing) =>
        stage.Root.FindAll<BuildUnit>().FirstOrDefault(unit => unit.Node.FindAll<Scenery>().Contains(thing)) is { } unit
            ? $"the unit {unit.unitId}"
            : $"{thing.Node.Parent?.Name}";

    private static Character LeaderOf(Character person) => person.FollowCharacter.Exists() ? LeaderOf(person.FollowCharacter) : person;
}
