namespace Game;

// What people do while there are rats: they stand and tremble. What is on the fire goes on cooking, and who sits already goes on eating.
public sealed partial class Canteen
{
    private const string Fright = "Terrified";
    private const float SignSeconds = 2, LeastPause = 4, LongestPause = 6;

    private readonly List<Character> startled = [];
    private Wait? gasps;

    /// <summary>Somebody is in the way of the rats. Over when they are gone, at once where there are none.</summary>
    internal async Routine OutlastRats(Character who)
    {
        if (!InRatTime) return;
        Startle(who);
        await Until(() => !InRatTime);
    }

    internal void Startle(Character who)
    {
        who.PlayAnimation(ChooseFright(), Stage.Random.NextSingle());
        startled.Add(who);
    }

    private string ChooseFright() => $"{Fright}{Stage.Random.Next(1, 3)}";

    private void Startle()
    {
        InRatTime = true;
        foreach (var station in stations) station.RatCome();
        MoveBaker();
        gasps = Run(Gasp());
    }

    private void CalmDown()
    {
        InRatTime = false;
        gasps?.Stop();
        foreach (var station in stations) station.ClearRat();
        foreach (var who in startled)
            if (who.Exists() && who.GetNowAnimationName().StartsWith(Fright, StringComparison.Ordinal)) who.PlayAnimation("Idle");
        startled.Clear();
        MoveBaker();
    }

    // Shows how frightened people are, half of them at a time.
    private async Routine Gasp()
    {
        while (true)
        {
            var frightened = startled.FindAll(who => who.Exists()).ToArray();
            Stage.Random.Shuffle(frightened);
            foreach (var who in frightened.Take((frightened.Length + 1) / 2)) who.ShowEmoji(EmojiGroupType.Terrified, time: SignSeconds);
            await Seconds(float.Lerp(LeastPause, LongestPause, Stage.Random.NextSingle()));
        }
    }

    private void MoveBaker()
    {
        if (GetUnit(BuildUnitId.CanteenIncomeDecoration)?.curEvolveModel?.Find<Seat>()?.animators is [var baker, ..])
            baker.Play(Motions.Find(InRatTime ? ChooseFright() : "Work"));
    }
}
