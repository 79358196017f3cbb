namespace Game;

public static partial class Texts
{
    /// <summary>What the house earns without the player is not counted any longer.</summary>
    public static (string Title, string Message) HouseIsFull => (Of("Notification_Full_Title"), Of("Notification_Full"));

    public static (string Title, string Message) BuildingIsReady => (Of("Notification_Built_Title"), Of("Notification_Built"));
    public static string GoThere => Of("Notification_Go");
}
