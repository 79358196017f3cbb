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

    [Fact]
    public void A_closed_sheet_leaves_the_view_as_wide_as_it_was_before()
    {
        var house = new House();
        CameraManager.Instance.SetCameraSizeOnValue(13);
        foreach (int unit in (int[])[BuildUnitId.CanteenSeatingNumber, BuildUnitId.ReceptionIncome]) // the second one takes the place of the first
        {
            GameManager.Instance.OpenUpgradeUIByRay(unit);
            house.Stage.Play(seconds: 1);
            Assert.Equal(20, house.Stage.Camera.Size);
        }

        UIManager.Close<UpgradePanel>();
        house.Stage.Play(seconds: 1);

        Assert.Equal(13, house.Stage.Camera.Size);
        Assert.Empty(house.Stage.Faults);
    }

    [Theory]
    [InlineData(0, 0, 0, true)]
    [InlineData(-5, 2.5f, 0, true)] // the walls behind
    [InlineData(0, 2.5f, 4, true)]
    [InlineData(0, 4, 4, false)] // above them is the ground beyond
    [InlineData(0, 0, 7, false)]
    public void A_building_is_tapped_wherever_one_sees_it(float x, float y, float z, bool isTapped)
    {
        var stage = new Stage();
        stage.Root.Add(new BuildingTag(BuildUnitId.Churches, size: new(10, 3, 8)));
        stage.Frame(1 / 60f);

        Assert.Equal(isTapped, stage.Space.Nearest(stage.Camera.ToScreen(new(x, y, z))) is not null);
    }
}
