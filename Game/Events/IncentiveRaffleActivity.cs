namespace Game;

/// <summary>The race for who draws the most in an event. It has not begun.</summary>
public sealed class IncentiveRaffleActivity : SingleInstanceOfUIManager<IncentiveRaffleActivity>
{
    public bool init => false;

    public void InitActivity() { }
    public int GetRemainingTime() => 0;
    public void MainUITagUnlockOpenActivity() { }
}
