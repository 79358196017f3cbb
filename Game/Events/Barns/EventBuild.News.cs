namespace Game;

// What one sees and hears of how the work goes.
public sealed partial class EventBuild
{
    private const float LookSeconds = 1, SureSeconds = 4, ShortestSilence = 5;
    private const int FullBatches = 10;

    private readonly GoodsPile made;
    private GoodsPile[] supplies = [];
    private double missingUntil, silentUntil;

    /// <summary>The goods without which nobody can go on. They stay here a moment longer than they lack, since somebody always gets the next piece.</summary>
    public Goods? Missing { get; private set; }

    /// <summary>What matters most just now.</summary>
    public StallNews News { get; private set; }

    /// <summary>Says what the work stands still for, unless that has just been said or something is open: the sign over the house stays.</summary>
    internal void SayWhatIsMissing()
    {
        if (Stage.Clock.World.Now < silentUntil || !UIManager.IsCalm) return;
        silentUntil = Stage.Clock.World.Now + ShortestSilence;
        UIManager.Mention(Texts.StandsStill(string.Join(", ", Data.Needs.Select(need => Texts.NameOf(need.Goods.Type))), Texts.NameOf(Data.CreateType)));
    }

    private void LookAround()
    {
        if (!unlock) return;
        made.Fill = Data.Warehouse.Fill;
        var batch = Data.GetCreateNumber();
        for (int i = 0; i < supplies.Length; i++)
        {
            var (goods, share) = Data.Needs[i];
            float batches = Currency.GetRatio(G.dc.GetItems(goods.Type.ToString()), batch, accuracy: 2) / share;
            supplies[i].Fill = batches < 1 ? 0 : MathF.Min(1, batches / (FullBatches * Math.Max(1, Data.NowPeopleNumber)));
        }
        double now = Stage.Clock.World.Now;
        if (WorkSeat.Any(static seat => seat.IsShort)) (Missing, missingUntil) = (FindMissing() ?? Missing, now + SureSeconds);
        else if (now > missingUntil) Missing = null;
        News = FindNews();
    }

    private StallNews FindNews()
    {
        if (Data.IsUpgradeing) return StallNews.None;
        if (!Data.IsMaxLevel && Data.NowProgress == 1 && Data.CanPayUnlock()) return StallNews.CanGrow;
        if (Data.IsUpgradeOverButNoShowUI) return StallNews.HasGrown;
        if (Missing is not null) return StallNews.LacksGoods;
        if (Data.NowPeopleNumber < Data.OpenPeopleNumber) return StallNews.HasFreePlaces;
        return Data is { LockPeopleLimit.Count: > 0, director.CanUpgarde: true } ? StallNews.DirectorCanLearn : StallNews.None;
    }

    private Goods? FindMissing() => Data.Needs.FirstOrDefault(need => !Wallet.Holds(new(need.Goods.Type, Data.GetCreateNumber() * need.Share))).Goods;
}
