namespace Game;

// What one sees and hears of how the work goes.
public sealed partial class EventBuild
{
    private const float LookSeconds = 1, SureSeconds = 4, ShortestSilence = 5;
    private const int FullBatches = 10;

    private readonly GoodsPile made;
    private GoodsPile[] supplies = [];
    private double missingUntil, silentUntil;

    /// <summary>What nobody can go on without. It stays a moment longer than it lacks, since somebody always gets the next piece of it.</summary>
    public Goods? Missing { get; private set; }

    /// <summary>What matters most just now. While a sheet shows a building it says all of this itself.</summary>
    public StallNews News => this switch
    {
        _ when !unlock || Data.IsUpgradeing || CameraManager.Instance.InUpgardeUI => StallNews.None,
        { Data: { IsMaxLevel: false, NowProgress: 1 } } when Data.CanPayUnlock() => StallNews.CanGrow,
        { Data.IsUpgradeOverButNoShowUI: true } => StallNews.HasGrown,
        { Missing: not null } => StallNews.LacksGoods,
        _ when Data.NowPeopleNumber < Data.OpenPeopleNumber => StallNews.HasFreePlaces,
        { Data.LockPeopleLimit.Count: > 0 } => StallNews.WaitsForDirector,
        _ => StallNews.None,
    };

    /// <summary>Says what the work stands still for, unless that has just been said.</summary>
    internal void SayWhatIsMissing()
    {
        if (Stage.Clock.World.Now < silentUntil) return;
        silentUntil = Stage.Clock.World.Now + ShortestSilence;
        ToastManager.Show(Texts.StandsStill(string.Join(", ", Data.Needs.Select(need => Texts.NameOf(need.Goods.Type))), Texts.NameOf(Data.CreateType)));
    }

    private void LookAround()
    {
        if (!unlock) return;
        made.Fill = Data.Warehouse.Fill;
        for (int i = 0; i < supplies.Length; i++)
        {
            var (goods, share) = Data.Needs[i];
            var (stock, batch) = (G.dc.GetItems($"{goods.Type}"), Data.GetCreateNumber() * share);
            supplies[i].Fill = stock < batch ? 0 : MathF.Min(1, Currency.GetRatio(stock, batch * (FullBatches * Math.Max(1, Data.NowPeopleNumber)), accuracy: 2));
        }
        double now = Stage.Clock.World.Now;
        if (WorkSeat.Any(static seat => seat.IsShort)) (Missing, missingUntil) = (FindMissing() ?? Missing, now + SureSeconds);
        else if (now > missingUntil) Missing = null;
    }

    private Goods? FindMissing() => Data.Needs.FirstOrDefault(need => !Wallet.Holds(new(need.Goods.Type, Data.GetCreateNumber() * need.Share))).Goods;
}
