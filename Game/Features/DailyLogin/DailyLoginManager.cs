namespace Game;

/// <summary>Rewards for coming back every day. There are none yet.</summary>
public sealed class DailyLoginManager : SingleInstance<DailyLoginManager>
{
    /// <summary>Days have three rewards each instead of one.</summary>
    public static bool isUseBTest => AbTest.IsBTest(AbData.daily_Login);

    /// <summary>Shows the gift of a day that has not been taken yet.</summary>
    public void Greet() { }
}
