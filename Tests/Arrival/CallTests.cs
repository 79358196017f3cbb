using System.Numerics;
using Game;

namespace Tests;

public sealed class CallTests
{
    [Fact]
    public void The_button_rests_opens_reminds_and_brings_a_family_that_the_camera_follows_only_from_out_of_sight()
    {
        var hall = new Hall(isQuiet: false, (BuildUnitId.ReceptionNumsNumber, 10), (BuildUnitId.ReceptionLimit, 4));
        var button = (CivilianButton)GameManager.Instance.mainUI!.GetTag("CivilianButton")!;
        Assert.True(button.isTime); // the first thing one wants to press
        button.BtnClick(cameramove: false);
        Assert.Contains(button.Node.FindAll<Engine.Text>(), text => text.Words == "00:45");
        Assert.InRange(hall.Await(() => button.isTime), 35, 45);
        Assert.InRange(hall.Await(() => RedDotMgr.Instance.Waiting(RedDotTag.CivilButton) > 0), 0, 6);

        int people = House.People(CharacterType.Civilian).Count();
        CameraManager.Instance.SetCameraPos(hall.Reception.Position + new Vector3(0, 0, 60));
        hall.Stage.Play(seconds: 2);
        var looksAt = CameraManager.Instance.Position;
        button.BtnClick(cameramove: true);
        Assert.Equal((false, 2), (button.isTime, hall.Stage.Saves.Get("NewCivilian", 0)));
        Assert.NotNull(hall.Stage.Screen.Hover(button.ScreenPoint)); // resting, it still covers the world
        Assert.False(button.IsReady);
        Assert.InRange(House.People(CharacterType.Civilian).Count() - people, 1, 4);

        var gate = House.People(CharacterType.Civilian).Last().Position;
        Assert.True(CameraManager.Instance.IsCameraFollowTarget());
        Assert.InRange(hall.Await(() => !CameraManager.Instance.IsCameraFollowTarget()), 4, 6);
        Assert.InRange(hall.Await(() => CameraManager.Instance.GetCameraInNearby(looksAt)), 0.2, 1); // back to where the player was

        hall.Await(() => button.isTime);
        button.BtnClick(cameramove: true);
        CameraManager.Instance.LookAt(looksAt); // as a task does that leads to a building
        hall.Stage.Play(seconds: 6);
        Assert.True(CameraManager.Instance.isLimit);

        hall.Await(() => button.isTime);
        CameraManager.Instance.SetCameraPos(gate);
        CameraManager.Instance.SetCameraSizeOnValue(CameraManager.Instance.maxSize);
        hall.Stage.Frame(1 / 60f);
        button.BtnClick(cameramove: true);
        Assert.False(CameraManager.Instance.IsCameraFollowTarget());
        Assert.Empty(hall.Stage.Faults);
    }
}
