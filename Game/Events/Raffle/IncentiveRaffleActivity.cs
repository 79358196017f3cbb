namespace Game;

/// <summary>The race for who draws the most in an event. It never begins.</summary>
public sealed class IncentiveRaffleActivity : SingleInstanceOfUIManager<IncentiveRaffleActivity>
{
    public void InitActivity() { }
}
