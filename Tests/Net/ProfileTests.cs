using Engine;
using Game;

namespace Tests;

/// <summary>Who the player is to others, and what he has won.</summary>
[Collection("Alone")]
public sealed class ProfileTests
{
    private static UserInfoManager Profile => UserInfoManager.Instance;
    private static int Diamonds => G.dc.GetItemInt(G.DIAMOND);

    [Fact]
    public void The_first_new_name_is_free_and_each_further_one_is_paid_once_when_it_is_granted()
    {
        using var talk = new Talk();
        talk.Await(() => talk.Client.isLoginServer);
        Rename(talk, "Clara");
        Assert.Equal(("Clara", 0), (Profile.UserName, Diamonds));

        foreach (var refused in (string[])["Clara", " C ", "Agnes"]) Rename(talk, refused); // the same, too short, too dear
        Assert.Equal("Clara", Profile.UserName);
        Assert.Equal(1, talk.Count<Server.Proto.ChangeUserInfoRequest>());

        House.Give(ResourcesType.Diamond, 350);
        Rename(talk, "Agnes");
        foreach (var late in (string[])["Agnes", "Clara", "Agnes"]) Profile.ResponseChangeInfo(late, 1); // answers come again
        Assert.Equal(("Agnes", 250), (Profile.UserName, Diamonds));
        var renaming = Profile.ConfirmChangeName("Berta");
        Wallet.Pay(ResourcesType.Diamond, new(200), "Test"); // before it is granted
        talk.Await(() => renaming.IsOver);
        Assert.Equal(("Berta", 50), (Profile.UserName, Diamonds));

        House.Give(ResourcesType.Diamond, 300);
        talk.Server.IsSilent = true;
        foreach (var name in (string[])["Edith", "Frida"]) Rename(talk, name); // both are given up, and granted later
        foreach (var (late, left) in ((string, int)[])[("Nobody", 350), ("Edith", 250), ("Frida", 150)])
        {
            Profile.ResponseChangeInfo(late, 1);
            Assert.Equal(left, Diamonds);
        }
    }

    [Fact]
    public void A_name_that_is_typed_takes_the_place_of_the_number_with_the_enter_key()
    {
        using var talk = new Talk();
        talk.Await(() => talk.Client.isLoginServer);
        UIManager.Open<UserInfoPanel>();
        talk.Stage.Play(seconds: 1);
        talk.Stage.Screen.Arrange();
        talk.Stage.Screen.Tap(talk.Stage.Screen.Node.Find<TextField>()!.ScreenPoint);
        talk.Stage.Input.Type("Clara");
        talk.Stage.Play(seconds: 0.1f);
        talk.Stage.Input.Press(Key.Enter);
        talk.Await(() => Profile.UserName == "Clara");
        Assert.Equal(1, talk.Count<Server.Proto.ChangeUserInfoRequest>());
    }

    [Fact]
    public void A_name_that_nobody_grants_is_given_up_after_ten_seconds_or_when_the_line_breaks()
    {
        using var talk = new Talk();
        talk.Await(() => talk.Client.isLoginServer);
        string before = Profile.UserName;
        talk.Server.IsSilent = true;
        UIManager.Open<UserInfoPanel>();
        talk.Stage.Play(seconds: 1);
        talk.Stage.Screen.Arrange();
        var (field, confirm) = (talk.Stage.Screen.Node.Find<TextField>()!, talk.Stage.Screen.Node.FindAll<PriceButton>().Single(button => button.IsSeen));

        foreach (var (seconds, isCut) in (ReadOnlySpan<(float, bool)>)[(9, false), (0, true)])
        {
            field.Words = "Clara";
            talk.Stage.Screen.Tap(confirm.ScreenPoint);
            talk.Stage.Play(seconds);
            Assert.True(field.Node.Parent!.Find<Widget>()!.IsLocked);
            if (isCut) talk.Server.Cut();
            talk.Await(() => !field.Node.Parent!.Find<Widget>()!.IsLocked);
            Assert.Equal("Clara", field.Words); // to try again
        }
        Assert.Equal(before, Profile.UserName);
        Assert.Empty(talk.Stage.Faults);
    }

    [Fact]
    public void A_new_face_stays_until_the_server_has_learned_it_with_the_next_name()
    {
        var saves = new Saves();
        using (var first = new Talk(saves: saves))
        {
            first.Await(() => first.Client.isLoginServer);
            Profile.ChangeUserIcon(7);
        }
        using var second = new Talk(saves: saves);
        second.Await(() => second.Client.isLoginServer);
        Assert.Equal((7, true), (Profile.UserIconId, Profile.IsHeadUnsent));
        Rename(second, "Clara");
        Assert.Equal((7, false), (Profile.UserIconId, Profile.IsHeadUnsent));
    }

    [Fact]
    public void Other_players_are_all_different_and_those_from_the_ranking_come_first()
    {
        var stage = new Stage { Random = new Random(1) };
        Profile.Others = [new("Agnes", 2), new("A stranger", 3), new("<b>", 1)];
        var others = UserInfoManager.GetOtherPlayerInfos(5);
        Assert.Equal(5, others.DistinctBy(player => player.name).Count());
        Assert.Equal(Profile.Others.Select(player => player.name).Order(), others.Take(3).Select(player => player.name).Order());
        Assert.All(others, player => Assert.InRange(player.icon, 1, 10));
        Assert.Equal((2, 60), (UserInfoManager.GetOtherPlayerInfos(2).Count, UserInfoManager.GetOtherPlayerInfos(60).Count));
        Assert.Empty(stage.Faults);
    }

    [Fact]
    public void New_trophies_light_up_in_turn_the_best_one_drops_and_then_they_can_be_put_on_the_card()
    {
        var stage = new Stage();
        foreach (int honour in (int[])[2, 3, 5, 5]) HonorManager.SetHonorUnlock(honour);
        Assert.Equal((1, 2), (Keys.FirstHonour.Value, HonorManager.GetHonorUnlockCount(5))); // also if the game ends now
        UIManager.Open<HonorWallPanel>(wall => wall.Won = [2, 3]);
        stage.Play(seconds: 0.3f);
        Assert.Equal([3, 2], Covered());
        stage.Play(seconds: 0.4f);
        Assert.Equal([2], Covered());
        UIWindown.Instance.HideCurUI(); // not yet
        stage.Play(seconds: 1);
        Assert.NotNull(stage.Screen.Node.Find<TrophyFall>());
        UIWindown.Instance.HideCurUI();
        Assert.True(UIManager.IsOpen<HonorWallPanel>());
        UIWindown.Instance.HideCurUI();

        UIManager.Open<BusinessCardPanel>();
        stage.Play(seconds: 1);
        Tap(image => image.Picture == Icons.Plus); // opens the shelf
        Assert.Equal(0, Keys.FirstHonour.Value);
        foreach (int honour in (int[])[5, 2, 3, 5]) Tap(image => image.Picture == HonorManager.GetHonorData(honour)!.Trophy.Icon, last: true);
        Assert.Empty(Profile.Honours);
        stage.Screen.Tap(stage.Screen.Node.FindAll<GreenButton>().Single(button => button.IsSeen).ScreenPoint);
        Assert.Equal([2, 3], Profile.Honours);

        Tap(image => image.Picture == Icons.Plus);
        Tap(image => image.Picture == HonorManager.GetHonorData(2)!.Trophy.Icon, last: true);
        UIWindown.Instance.HideCurUI(); // puts the shelf away, and all stay where they were
        Assert.Equal([2, 3], Profile.Honours);
        Assert.True(UIManager.IsOpen<BusinessCardPanel>());
        Assert.Empty(stage.Faults);

        IEnumerable<int> Covered() => stage.Screen.Node.FindAll<HonourNiche>().Where(niche => niche.IsCovered).Select(niche => niche.Honour.id);

        void Tap(Func<Image, bool> fits, bool last = false)
        {
            var found = stage.Screen.Node.FindAll<Image>().Where(image => image.IsSeen && fits(image));
            stage.Screen.Tap((last ? found.Last() : found.First()).ScreenPoint);
            stage.Play(seconds: 0.5f);
        }
    }

    private static void Rename(Talk talk, string name)
    {
        var renaming = Profile.ConfirmChangeName(name);
        talk.Await(() => renaming.IsOver);
    }
}
