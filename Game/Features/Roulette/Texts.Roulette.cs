namespace Game;

// What is said at the wheel.
public static partial class Texts
{
    public static Phrase Wheel() => Say("Wheel_Tab");
    public static Phrase WindowOfFortune() => Say("Wheel_Title");

    /// <summary>How likely a pane is in the next turn, or when it can come again.</summary>
    public static Phrase ChanceOf(FortuneWheel wheel, WheelPane pane) =>
        pane.SitsOut > 0 ? Say("Wheel_SitsOut", $"{pane.SitsOut}") : Say("Wheel_Chance", $"{100 * wheel.ChanceOf(pane):0.#}");
}
