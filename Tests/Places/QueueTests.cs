using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class QueueTests
{
    private readonly Stage stage = new();

    [Fact]
    public void A_newcomer_walks_up_the_line_to_the_place_behind_the_last_one()
    {
        var queue = stage.Root.Add(new CQueue(6, distance: 1));
        var ways = new List<Vector3[]>();
        for (int i = 0; i < 3; i++) queue.Enqueue(Someone(), ways.Add);

        Assert.Equal([new(0, 0, -5), new(0, 0, -4), new(0, 0, -3), new(0, 0, -2)], ways[2]);
        Assert.Equal((3, 3), (queue.GetSeatUseNumber(), queue.GetSeatIdleNumber()));
    }

    [Fact]
    public void When_somebody_leaves_a_line_those_behind_him_move_up()
    {
        var queue = stage.Root.Add(new CQueue(5));
        var people = Enumerable.Range(0, 4).Select(i => CharacterManager.Instance.CreateCharacter(new(5, 0, i), CharacterType.Civilian)).ToArray();
        foreach (var person in people) queue.Enqueue(person, path => person.LineMove(path));
        stage.Play(seconds: 8);

        Assert.Equal(people[1], queue.Dequeue(people[1])!.Find<Character>()); // out of the middle
        people[2].Destroy();
        stage.Play(seconds: 3);

        Assert.Equal([people[0].Node, people[3].Node, null, null, null], queue.Places.Select(place => place.user));
        Assert.True(queue.IsArrive());
        Assert.Equal(queue.Places[1].seat.Position, people[3].Position);
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void Somebody_from_far_away_finds_the_place_in_line_that_is_his_by_then()
    {
        var queue = stage.Root.Add(new CQueue(4));
        queue.Enqueue(Someone(), _ => { });
        var person = CharacterManager.Instance.CreateCharacter(new(12, 0, 0), CharacterType.Civilian);
        stage.Root.Add([Garden.Lawn(), new Scenery(Furniture.Altars[0]) { At = new(7, 0, 0), Yaw = 90 }]);
        stage.Frame(1 / 60f);

        queue.EnqueueNavTpos(person, path => person.LineMove(path), new(3, 0, -3));
        stage.Play(seconds: 1);
        queue.Dequeue();
        for (int i = 0; i < 600; i++)
        {
            stage.Frame(1 / 60f);
            Assert.False(Vector3.Distance(person.Position, new(7, 0, 0)) < 0.5f, "He walks through the altar.");
        }

        Assert.Equal((person.Node, true), (queue.GetQueueLast(), queue.IsArrive()));
    }

    [Fact]
    public void A_full_line_grows_and_nobody_loses_his_place_even_where_its_length_is_fixed()
    {
        var (free, full) = (stage.Root.Add(new CQueue(2)), stage.Root.Add(new CQueue(4)));
        full.SetMaxCount(2);
        foreach (var queue in (CQueue[])[free, full])
            for (int i = 0; i < 5; i++) queue.Enqueue(Someone(), _ => { }, fullAdd: 0.8f);

        Assert.Equal((5, 2), (free.maxCount, full.maxCount));
        Assert.All([free, full], queue => Assert.Equal(5, queue.Places.Select(place => place.user).OfType<Node>().Distinct().Count()));
    }

    [Fact]
    public void One_of_those_who_wait_too_long_shows_it()
    {
        var queue = stage.Root.Add(new CQueue(3) { EmojiDatas = [new(10, EmojiGroupType.Angry)] });
        var person = CharacterManager.Instance.CreateCharacter(default, CharacterType.Civilian);
        queue.Enqueue(person, path => person.LineMove(path));
        stage.Play(seconds: 20);
        queue.NeedEmoji = true; // as after the first lesson, which keeps people patient

        stage.Play(seconds: 10);
        Assert.Null(person.emoji);
        stage.Play(seconds: 6);
        Assert.NotNull(person.emoji);
    }

    private Node Someone()
    {
        var node = new Node();
        stage.Root.Add(node);
        return node;
    }
}
