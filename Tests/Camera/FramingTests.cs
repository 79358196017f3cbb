using System.Numerics;
using Engine;
using Game;

namespace Tests;

public sealed class FramingTests
{
    [Theory]
    [InlineData(0, 8)] // not there yet
    [InlineData(4, 10)]
    [InlineData(5, 15)]
    [InlineData(30, 20)]
    public void The_more_of_a_unit_there_is_the_wider_it_is_shown(int level, float size)
    {
        var stage = new Stage();
        SavedLevels.Set(BuildUnitId.LibraryRoom1, level);
        stage.Root.Add(new BuildingTag(BuildUnitId.LibraryRoom1)
        {
            At = new(-3, 0, -4),
            lockCamera = new(0, 8),
            cameraList = [new(1, 10), new(5, 15), new(10, 20)],
        });

        GameManager.Instance.ChangeUpdateCamera(BuildUnitId.LibraryRoom1);
        stage.Play(seconds: 1);

        Assert.Equal((new Vector3(-3, 0, -4), size), (stage.Camera.Target, stage.Camera.Size));
        Assert.Empty(stage.Faults);
    }
}
