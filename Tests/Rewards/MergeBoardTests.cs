using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class MergeBoardTests
{
    private readonly Stage stage = new();
    private readonly List<string> told = [];

    [Fact]
    public void What_can_grow_is_dragged_to_its_like_and_what_cannot_is_only_taken()
    {
        MergePiece ear = new(MergeItems.Beer[0]), mug = new(MergeItems.Beer[^1]) { IsTop = true }, film = ear with { NeedsFilm = true };
        MergePiece?[] pieces = [ear, ear, mug, film, .. new MergePiece?[16]];
        var board = stage.Screen.Node.Add(new MergeBoard(Game(index => pieces[index])));
        stage.Screen.Arrange();

        Drag(0, 1); // the like
        Drag(0, 6); // nothing lies there: whoever owns the rules decides
        Drag(2, 1);
        Drag(3, 1);
        Drag(5, 1); // an empty square has nothing to give
        stage.Screen.Tap(Square(2));
        Assert.Equal(["0 to 1", "0 to 6", "takes 2"], told);

        void Drag(int from, int to)
        {
            stage.Screen.Press(Square(from));
            stage.Screen.Move(Vector2.Lerp(Square(from), Square(to), 0.5f));
            stage.Screen.Release(Square(to));
        }

        Vector2 Square(int index) => board.Node.FindAll<Image>().Where(image => image.Dropped is not null).ElementAt(index).ScreenPoint;
    }

    private MergeEvent Game(Func<int, MergePiece?> at) => new(MergeSeason.Autumn, () => "Festival")
    {
        At = at,
        Move = (from, to) => told.Add($"{from} to {to}"),
        Take = index => told.Add($"takes {index}"),
        SecondsLeft = () => 0,
        Supplies = () => default,
        Next = () => default,
        Delivered = () => 0,
        Rewards = [],
        Packs = [],
        Add = () => { },
        ShowRewards = () => { },
    };
}
