using Engine;
using Game;

namespace Tests;

public sealed class CallTests
{
    [Fact]
    public void The_button_rests_opens_reminds_and_brings_a_family_that_the_camera_follows()
    {
        var hall = new Hall(isQuiet: false, (BuildUnitId.ReceptionNumsNumber, 10), (BuildUnitId.ReceptionLimit, 4));
        var button = (CivilianButton)GameManager.Instance.mainUI!.GetTag("CivilianButton")!;
        Assert.True(button.isTime); // the first thing one wants to press
        button.BtnClick(cameramove: false);
        Assert.InRange(hall.Await(() => button.isTime), 35, 45);
        Assert.InRange(hall.Await(() => RedDotMgr.Instance.RedDotIsOpen(RedDotTag.CivilButton)), 0, 6);

        int people = House.People(CharacterType.Civilian).Count();
        button.BtnClick(cameramove: true);
        Assert.Equal((false, 2), (button.isTime, hall.Stage.Saves.Get("NewCivilian", 0)));
        Assert.NotNull(hall.Stage.Screen.Hover(button.ScreenPoint)); // resting, it still covers the world
        Assert.False(RedDotMgr.Instance.RedDotIsOpen(RedDotTag.CivilButton));
        Assert.InRange(House.People(CharacterType.Civilian).Count() - people, 1, 4);

        Assert.True(CameraManager.Instance.IsCameraFollowTarget());
        Assert.InRange(hall.Await(() => !CameraManager.Instance.IsCameraFollowTarget()), 4, 6);
        Assert.Empty(hall.Stage.Faults);
    }
}
