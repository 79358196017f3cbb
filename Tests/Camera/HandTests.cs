using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class HandTests
{
    private static readonly Vector2 Middle = new(375, 667);

    private readonly Stage stage = new();
    private readonly CameraManager camera;

    public HandTests()
    {
        stage.Root.Add(new UserInput());
        camera = CameraManager.Instance;
        (camera.minBoundary, camera.maxBoundary) = (new(-20, 20, -20, 20), new(-30, 30, -30, 30));
        camera.SetCameraSizeOnValue(20);
        stage.Play(seconds: 0.1f);
    }

    [Fact]
    public void The_world_stays_under_the_pointer_while_it_is_dragged_and_zoomed()
    {
        var pointer = Middle + new Vector2(-150, 220);
        stage.Input.Move(pointer);
        var held = Under(pointer);

        Press();
        for (int i = 0; i < 20; i++)
        {
            pointer += new Vector2(9, -13);
            stage.Input.Move(pointer);
            stage.Frame(1 / 60f);
            Assert.InRange(Vector3.Distance(held, Under(pointer)), 0, 0.01f);
        }
        for (int i = 0; i < 20; i++) stage.Frame(1 / 60f); // held still: nothing glides on
        stage.Input.Release();
        stage.Frame(1 / 60f);

        stage.Input.Turn(2.5f);
        float wide = camera.GetCameraSize();
        for (int i = 0; i < 60; i++)
        {
            stage.Frame(1 / 60f);
            Assert.InRange(Vector3.Distance(held, Under(pointer)), 0, 0.02f);
        }
        Assert.InRange(camera.GetCameraSize(), 0.7f * wide, 0.8f * wide);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(10)]
    public void A_quick_drag_glides_on_and_the_view_comes_to_rest_within_its_bounds(int framesPerSecond)
    {
        stage.Input.Move(Middle);
        Press();
        for (int i = 0; i < framesPerSecond / 2; i++) Drag(new(-1200f / framesPerSecond, 0));
        stage.Input.Release();
        var last = camera.Position;
        float fastest = 0;
        for (int i = 0; i < 3 * framesPerSecond; i++)
        {
            stage.Frame(1f / framesPerSecond);
            fastest = MathF.Max(fastest, Vector3.Distance(last, camera.Position) * framesPerSecond);
            last = camera.Position;
        }

        Assert.InRange(fastest, 20, 45); // it goes on, and never jumps
        Assert.InRange(camera.Position.X, 12, 30.1f);
        Assert.InRange(camera.Position.Z, 12, 30.1f);
    }

    [Fact]
    public void A_press_is_a_tap_only_where_it_began_and_while_the_world_listens()
    {
        var bell = new Bell();
        bell.Node.Attach(new Collider(new(3, 3, 3)));
        stage.Root.Add(bell);
        stage.Frame(1 / 60f);

        Gesture(new(0, 19));
        Gesture(new(0, 21)); // a drag
        GameManager.Instance.isUserInput = false;
        Gesture(default);
        GameManager.Instance.isUserInput = true;
        Press();
        GuideMaskController.Instance.Guide(null, GuideType.Rect); // a lesson begins before he lets go
        stage.Input.Release();
        stage.Frame(1 / 60f);
        GuideMaskController.Instance.EndGuide();
        Gesture(default);

        Assert.Equal(2, bell.Rung);
        Assert.Empty(stage.Faults);
    }

    [Theory]
    [InlineData(CharacterType.Nun, 1)]
    [InlineData(CharacterType.Farmer, 2)] // nobody can hurry him
    public void People_who_walk_behind_something_are_tapped_before_it(CharacterType who, int rung)
    {
        var bell = new Bell();
        bell.Node.Attach(new Collider(new(3, 3, 3)));
        stage.Root.Add(bell);
        var walker = CharacterManager.Instance.CreateCharacter(default, who);
        stage.Frame(1 / 60f);

        Gesture(default); // who stands still has no reason to hurry
        stage.Play(seconds: 0.5f);
        walker.LineMove(new Vector3(0, 0, 9));
        Gesture(default);

        Assert.Equal((rung, rung == 1), (bell.Rung, walker.isAddSpeed));
    }

    [Fact]
    public void Who_has_just_tapped_somebody_can_move_the_view_from_there_and_zoom()
    {
        var walker = CharacterManager.Instance.CreateCharacter(default, CharacterType.Nun);
        walker.LineMove(new Vector3(0, 0, 9));
        Gesture(default);
        Assert.True(walker.isAddSpeed);

        float wide = camera.WantedSize;
        stage.Input.Turn(1);
        Gesture(new(90, 0));
        Assert.True(camera.WantedSize < wide && camera.Position != default);
    }

    [Fact]
    public void A_tap_goes_on_until_somebody_answers()
    {
        Bell[] bells = [new(), new() { TapPriority = 5 }, new() { TapPriority = 10, IsEmpty = true }];
        foreach (var bell in bells)
        {
            bell.Node.Attach(new Collider(new(3, 3, 3)));
            stage.Root.Add(bell);
        }
        stage.Frame(1 / 60f);

        Gesture(default);
        stage.Play(seconds: 0.5f);
        bells[1].IsEmpty = true;
        Gesture(default);

        Assert.Equal([1, 1, 0], bells.Select(static bell => bell.Rung));
    }

    [Fact]
    public void The_view_stays_where_it_is_after_a_panel_that_opened_while_it_was_dragged()
    {
        stage.Input.Move(Middle);
        Press();
        Drag(new(-60, 0));
        GameManager.Instance.isUserInput = false;
        stage.Play(seconds: 2);
        stage.Input.Release();
        stage.Frame(1 / 60f);
        var before = camera.Position;

        GameManager.Instance.isUserInput = true;
        Press();
        stage.Input.Release();
        stage.Play(seconds: 1);

        Assert.Equal(before, camera.Position);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void A_sign_keeps_taps_from_the_world_only_where_it_answers_them(bool hasButton, int rung)
    {
        var bell = new Bell();
        bell.Node.Attach(new Collider(new(3, 3, 3)));
        stage.Root.Add(bell);
        stage.Root.Add(new Sign { Children = [new Image(Icons.Hand) { OwnSize = new(130, 130), Clicked = hasButton ? () => { } : null }] });

        Gesture(default);

        Assert.Equal(rung, bell.Rung);
    }

    [Theory]
    [InlineData(Key.Left, Key.A, -1, 0)]
    [InlineData(Key.Up, Key.W, 0, 1)]
    public void Arrows_and_letters_move_the_view_for_as_long_as_they_are_held(Key arrow, Key letter, int right, int up)
    {
        foreach (var key in (Key[])[arrow, letter])
        {
            camera.SetCameraPos(default);
            stage.Frame(1 / 60f);
            var before = stage.Camera.ToScreen(default);
            stage.Input.Press(key);
            stage.Play(seconds: 0.3f);
            var way = before - stage.Camera.ToScreen(default);
            Assert.Equal((right, up), (Math.Sign(MathF.Round(way.X)), Math.Sign(MathF.Round(way.Y))));

            stage.Input.Release(key);
            stage.Play(seconds: 2);
            var end = camera.Position;
            stage.Play(seconds: 1);
            Assert.Equal(end, camera.Position);
        }
    }

    private void Gesture(Vector2 way)
    {
        camera.SetCameraPos(default);
        stage.Frame(1 / 60f);
        stage.Input.Move(Middle);
        Press();
        Drag(way);
        stage.Input.Release();
        stage.Frame(1 / 60f);
    }

    private void Press()
    {
        stage.Input.Press();
        stage.Frame(1 / 60f);
    }

    private void Drag(Vector2 way)
    {
        stage.Input.Move(stage.Input.Pointer + way);
        stage.Frame(1 / 60f);
    }

    private Vector3 Under(Vector2 pixel)
    {
        var (origin, direction) = stage.Camera.Ray(pixel);
        return origin - direction * (origin.Y / direction.Y);
    }

    private sealed class Bell : Component, ITappable
    {
        public int TapPriority { get; init; }
        public bool IsEmpty { get; set; }
        public int Rung { get; private set; }

        public bool Tap()
        {
            if (!IsEmpty) Rung++;
            return !IsEmpty;
        }
    }
}
