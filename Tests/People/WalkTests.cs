using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class WalkTests
{
    private readonly Stage stage = new();
    private readonly List<string> log = [];

    [Theory]
    [InlineData(60)]
    [InlineData(5)]
    public void A_walk_ends_on_its_last_point_whatever_the_frame_rate(int framesPerSecond)
    {
        var person = Somebody();
        person.NavMove(new(3, 0, 3.1f)).Then(() => log.Add("there"));
        Play(framesPerSecond, seconds: 3);
        Assert.Equal((new Vector3(3, 0, 3.1f), "there"), (person.Position, Assert.Single(log)));

        person.LineMove(new(5, 0, 3), new(5, 0, 3), new(5, 0.3f, 4)).Then(() => log.Add("up"));
        Play(framesPerSecond, seconds: 3);
        Assert.Equal((new Vector3(5, 0.3f, 4), "up"), (person.Position, log[1]));
        Assert.False(person.IsWalking);
    }

    [Fact]
    public void The_last_order_counts()
    {
        var person = Somebody();
        person.LineMove(new Vector3(0, 0, 4)).Then(() => log.Add("first"));
        stage.Play(seconds: 1);
        person.LineMove(new Vector3(2, 0, 4)).Then(() => log.Add("second"));
        stage.Play(seconds: 1.5f);
        Assert.True(person.Position.Z > 3.9f); // the new point comes after those still ahead
        stage.Play(seconds: 1);
        Assert.Equal(["second"], log);

        person.LineMove(new Vector3(9, 0, 4)).Then(() => log.Add("never"));
        person.NavMove(person.Position + new Vector3(0.1f, 0, 0)).Then(() => log.Add("at once"));
        Assert.Equal(["second", "at once"], log);
        stage.Play(seconds: 5);
        Assert.Equal(2, log.Count);
    }

    [Fact]
    public void A_family_follows_one_after_the_other_and_goes_as_one()
    {
        var leader = CharacterManager.Instance.CreateCivilian(default, cnumber: 2);
        var nun = CharacterManager.Instance.CreateNun(CharacterType.Nun);
        nun.CList.AddRange(leader.GetClistIncludeMyself());
        stage.Play(seconds: 0.1f);

        leader.LineMoveWithCList([new(0, 0, 10)], delay: 1);
        stage.Play(seconds: 1.5f);
        Assert.Equal([true, true, false], leader.GetClistIncludeMyself().Select(member => member.IsWalking));

        leader.CList[1].Destroy(); // its turn comes all the same, and finds nobody
        nun.DisPlayCharacter();
        stage.Play(seconds: 2);
        Assert.Empty(CharacterManager.Instance.characters);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void The_strength_of_a_nun_is_over_her_head_from_its_first_frame_on()
    {
        var nun = CharacterManager.Instance.CreateNun(CharacterType.Nun);
        nun.Position = new(7, 0, 3);
        stage.Play(seconds: 0.1f);
        nun.M_NunLife!.ShowLife(1, 0.5f, isBrief: true);
        Assert.Equal(nun.BodyPosition + NunLife.OverHead, nun.M_NunLife.Position);
    }

    [Fact]
    public void A_family_keeps_apart_wherever_its_members_set_off()
    {
        var leader = CharacterManager.Instance.CreateCivilian(default, cnumber: 3);
        foreach (var follower in leader.CList) follower.Position = leader.Position;
        leader.NavMoveWithCList(new(0, 0, 30));
        stage.Play(seconds: 10);

        var places = leader.GetClistIncludeMyself().Select(member => member.Position.Z).ToArray();
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.InRange(pair.First - pair.Second, 0.7f, 1));
    }

    [Fact]
    public void A_tap_hurries_the_whole_family_for_a_while()
    {
        var leader = CharacterManager.Instance.CreateCivilian(default, cnumber: 2);
        stage.Play(seconds: 0.1f);
        leader.LineMoveWithCList([new(0, 0, 30)]);
        stage.Play(seconds: 2);

        Assert.True(leader.CList[1].IsCanClickAddSpeed());
        leader.CList[1].ClickAddSpeed();
        Assert.All(leader.GetClistIncludeMyself(), member => Assert.Equal(5, member.Speed));

        stage.Play(seconds: 3.1f);
        Assert.Equal(2, leader.Speed);
    }

    [Fact]
    public void Patience_ends_once_and_only_when_nobody_comes()
    {
        var person = Somebody();
        person.StartToAddWaitTime(2).Then(() => log.Add("too early"));
        stage.Play(seconds: 1);
        person.StartToAddWaitTime(2).Then(() => log.Add("leaves"));
        stage.Play(seconds: 1.5f);
        Assert.InRange(person.NowWaitTime, 1.4f, 1.6f);
        stage.Play(seconds: 3);
        Assert.Equal((0, "leaves"), (person.NowWaitTime, Assert.Single(log)));

        person.StartToAddWaitTime(1).Then(() => log.Add("never"));
        person.EndToAddWaitTime();
        stage.Play(seconds: 2);
        Assert.Single(log);
    }

    private void Play(int framesPerSecond, int seconds)
    {
        for (int i = 0; i < framesPerSecond * seconds; i++) stage.Frame(1f / framesPerSecond);
    }

    private static Character Somebody() => CharacterManager.Instance.CreateCivilian(default, cnumber: 0);
}
