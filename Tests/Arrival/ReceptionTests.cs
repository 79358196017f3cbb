using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class ReceptionTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void A_family_of_any_size_is_written_in_pays_once_and_follows_its_nun(int size)
    {
        var hall = new Hall(isQuiet: true);
        G.dc.gd.baseData.NoviceGuidanceInitCivilianNumb = size;
        int money = House.Money;

        var leader = hall.Reception.CreateOneFamily();
        hall.Await(() => leader.FollowCharacter is not null);
        var nun = leader.FollowCharacter!;
        hall.Stage.Play(seconds: 25);

        Assert.Equal(money + 20, House.Money);
        Assert.Equal(leader.GetClistIncludeMyself(), nun.CList);
        Assert.All(nun.CList, member => Assert.InRange(Vector3.Distance(member.Position, nun.Position), 0, 5));
        Assert.Equal(0, hall.Reception.CivilianQueues.Sum(queue => queue.GetSeatUseNumber()));
        Assert.Empty(hall.Stage.Faults);
    }

    [Fact]
    public void A_family_that_vanishes_while_it_is_written_in_does_not_block_the_desk()
    {
        var hall = new Hall(isQuiet: true);
        var desk = hall.Stage.Root.Find<ReceptionSeat>()!;
        Character[] leaders = [hall.Reception.CreateOneFamily(), hall.Reception.CreateOneFamily()];
        hall.Await(() => desk.IsWork);

        var first = desk.CivilianQueues.GetQueueLast()!.Find<Character>()!;
        foreach (var member in first.GetClistIncludeMyself()) member.Destroy();
        hall.Await(() => leaders.Single(leader => leader != first).FollowCharacter is not null);

        Assert.All(House.People(CharacterType.Nun), nun => Assert.All(nun.CList, member => Assert.True(member.Exists())));
        Assert.Empty(hall.Stage.Faults);
    }

    [Fact]
    public void Families_that_are_there_when_the_world_opens_stand_in_their_lines_one_behind_the_other()
    {
        var reception = new Reception();
        _ = new Village([reception], (BuildUnitId.ReceptionLimit, 3));
        reception.InitCreateFamily(5);

        var people = House.People(CharacterType.Civilian).ToArray();
        Assert.Equal(5, people.Count(person => person.FollowCharacter is null));
        Assert.All(people, person => Assert.Contains(reception.CivilianQueues.SelectMany(queue => queue.Places), place => place.user == person.Node
            && place.IsArrvie()));
        Assert.All(people, person => Assert.Single(people, other => Vector3.Distance(person.Position, other.Position) < 0.5f));
    }

    [Fact]
    public void A_desk_where_a_family_waits_in_vain_tells_why_and_leads_to_what_helps()
    {
        var hall = new Hall(isQuiet: true);
        var sign = hall.Stage.Root.Find<EmptyDeskSign>()!;
        SendNunsAway(hall);
        var leader = hall.Reception.CreateOneFamily();
        hall.Await(() => sign.Active);
        var tired = CharacterManager.Instance.CreateNun(CharacterType.Nun);
        foreach (var (strength, remedy) in ((int, int)[])[(0, BuildUnitId.DormitoryRestoreTime), (12, BuildUnitId.ReceptionNumsNumber)])
        {
            tired.PhysicalStrength = strength;
            hall.Stage.Play(seconds: 1);
            sign.Node.Find<Image>()!.Clicked!();
            Assert.Equal(remedy, UIManager.Get<UpgradePanel>().UnitId);
            UIManager.Close<UpgradePanel>();
            hall.Stage.Play(seconds: 1);
        }

        hall.Reception.NunIntoBuilding(CharacterManager.Instance.CreateNun(CharacterType.Nun));
        hall.Stage.Play(seconds: 1);
        Assert.False(sign.Active);
        hall.Await(() => leader.FollowCharacter is not null);
    }

    [Theory]
    [InlineData(5, BuildUnitId.DormitoryBedNumber)]
    [InlineData(6, BuildUnitId.DormitoryRestoreTime)] // there are no more
    public void While_all_beds_are_taken_a_desk_asks_for_others_only_if_they_can_be_bought(int beds, int remedy)
    {
        var hall = new Hall(isQuiet: true, (BuildUnitId.DormitoryBedNumber, beds));
        var sign = hall.Stage.Root.Find<EmptyDeskSign>()!;
        SendNunsAway(hall);
        hall.Reception.CreateOneFamily();
        while (hall.Stage.Root.Find<Dormitory>()!.GetSeat() is { } bed)
        {
            var tired = CharacterManager.Instance.CreateNun(CharacterType.Nun);
            tired.PhysicalStrength = 0;
            bed.GoSleep(tired);
        }
        hall.Await(() => sign.Active);

        sign.Node.Find<Image>()!.Clicked!();
        Assert.Equal(remedy, UIManager.Get<UpgradePanel>().UnitId);
    }

    [Theory]
    [InlineData(0, BuildUnitId.DormitoryRestoreTime, "Nuns asleep")]
    [InlineData(12, BuildUnitId.ReceptionNumsNumber, "Nuns are busy")]
    public void Once_all_that_helps_has_been_bought_a_desk_only_tells_what_a_family_waits_for(int strength, int remedy, string words)
    {
        var hall = new Hall(isQuiet: true, (remedy, 99));
        var sign = hall.Stage.Root.Find<EmptyDeskSign>()!;
        SendNunsAway(hall);
        CharacterManager.Instance.CreateNun(CharacterType.Nun).PhysicalStrength = strength;
        hall.Reception.CreateOneFamily();
        hall.Await(() => sign.Active);
        Assert.Equal((words, true), (sign.Node.Find<Text>()!.Words, sign.Node.Find<Image>()!.IsGhost));
    }

    /// <summary>Part of the line goes over to a new desk; a family that gives up there must not block it.</summary>
    [Fact]
    public void Families_that_wait_too_long_leave_the_line_they_stand_in_by_now()
    {
        var hall = new Hall(isQuiet: false);
        G.dc.gsd.sceneBase.ReceptionWaitTimeToGo = 60;
        hall.Reception.UpdateBuildingTime();
        SendNunsAway(hall);
        hall.Reception.UpdateZoneMaxNumber(0, 20);
        hall.Reception.AdsComeFamily(6);
        hall.Await(() => hall.Reception.CivilianQueues[0].Places.Count(place => place.user?.Find<Character>() is { CList.Count: > 0 }) == 5);

        UpgradeManager.Instance.UnitDic[BuildUnitId.ReceptionLimit].UpgradeToLevel(2);
        var moved = hall.Reception.CivilianQueues[1].GetQueueLast();
        Assert.NotNull(moved);

        hall.Await(() => hall.Reception.CivilianQueues[1].GetQueueLast() != moved);
        Assert.True(moved.Exists()); // it is still on its way out
        Assert.Empty(hall.Stage.Faults);
    }

    [Fact]
    public void Every_desk_that_has_been_bought_draws_families()
    {
        var hall = new Hall(isQuiet: false, (BuildUnitId.ReceptionLimit, 5));
        hall.Await(() => hall.Stage.Root.FindAll<ReceptionSeat>().Count(desk => desk.LastWork > 0) == 5, longest: 300);
    }

    [Fact]
    public void Nuns_without_work_chat_or_wait_behind_the_door_until_there_are_more_desks()
    {
        var hall = new Hall(isQuiet: true, (BuildUnitId.ReceptionNumsNumber, 5));
        hall.Stage.Play(seconds: 30);
        var nuns = House.People(CharacterType.Nun).Where(nun => nun.Position.X < 0).ToArray();
        Assert.Equal((10, 5), (nuns.Length, nuns.Count(nun => nun.Active))); // one serves, one waits behind her, three chat

        UpgradeManager.Instance.UnitDic[BuildUnitId.ReceptionLimit].UpgradeToLevel(3);
        hall.Stage.Play(seconds: 30);

        Assert.Equal(9, nuns.Count(nun => nun.Active));
        Assert.Equal([2, 2, 2, 0], hall.Reception.NunQueues.Select(queue => queue.GetSeatUseNumber()));
        Assert.Empty(hall.Stage.Faults);
    }

    [Fact]
    public void Nuns_who_are_hired_while_one_plays_come_rested()
    {
        var hall = new Hall(isQuiet: false, (BuildUnitId.ReceptionNumsNumber, 10));
        hall.Await(() => hall.Reception.NowNunNumber == hall.Reception.MaxNunNumber);
        var known = House.People(CharacterType.Nun).ToArray();
        House.Raise(BuildUnitId.ReceptionNumsNumber, 16);
        hall.Await(() => hall.Reception.NowNunNumber == hall.Reception.MaxNunNumber);
        Assert.All(House.People(CharacterType.Nun).Except(known), nun => Assert.Equal(CharacterManager.GetFullStrength(nun.Type), nun.PhysicalStrength));
    }

    [Theory]
    [InlineData(1, 4, 1)]
    [InlineData(5, 8, 5)]
    public void Desks_are_put_up_as_they_are_bought_first_on_one_side_of_the_aisle(int bought, int lines, int seen)
    {
        var hall = new Hall(isQuiet: true, (BuildUnitId.ReceptionLimit, bought));

        var desks = hall.Reception.GetUnit(BuildUnitId.ReceptionIncome)!.curEvolveModel!.Find<Seat>()!.gameObjects;
        Assert.Equal((lines, seen), (hall.Reception.CivilianQueues.Count, desks.Count(desk => desk.Active)));
        Assert.All(desks.Take(seen), desk => Assert.True(desk.Active));
    }

    private static void SendNunsAway(Hall hall) => hall.Await(() =>
    {
        foreach (var nun in House.People(CharacterType.Nun).ToArray()) nun.DisPlayCharacter();
        return hall.Reception.NowNunNumber == hall.Reception.MaxNunNumber; // no others will come
    });
}
