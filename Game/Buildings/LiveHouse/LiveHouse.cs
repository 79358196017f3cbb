namespace Game;

/// <summary>Where a band plays to families and noble guests, who sit on sofas and in a box, drink and pay when it is over.</summary>
public sealed partial class LiveHouse : ShowHouse
{
    private const float DanceSeconds = 5, SignSeconds = 2, SignsAtLeast = 3, SignsAtMost = 4;
    private const int Sips = 4; // one in four who have a drink takes a sip
    private const string Channel = "LiveHouseIncome";

    private readonly List<LiveHouseSeat> civilianSeats = [];
    private Wait? dancing;
    private double nextShow;

    private IEnumerable<LiveHouseSeat> Seats => [.. civilianSeats, nobleSeats];
    private string SeatNumber => $"{civilianSeats.Count(seat => seat.Visitors.Count() > 2)}/{civilianSeats.Count}";

    public override Clip Song => Music.Band;

    protected override IEnumerable<Component> Contents => [.. base.Contents, band];

    protected override bool HasVisitors => Seats.Any(seat => seat.Visitors.Any());

    protected override bool CanGoOn(Character leader) => GetOneSeat(leader) is not null;

    protected override void IntoSeat(Character leader)
    {
        GetOneSeat(leader)!.CharacterGoToSeat(leader);
        if (leader.Type == CharacterType.VIPNun) StandAside(leader);
    }

    /// <summary>Lets a group say that there is no room until it has got to where it goes instead, in the cold by the short way.</summary>
    protected override void TurnAway(Character leader)
    {
        leader.GoGiftMax = leader.Type != CharacterType.VIPNun && Theme.Now.IsFreezing;
        leader.StarRepeatShowEmoji(EmojiGroupType.LiveHouseRunOut, SignSeconds, SignsAtLeast, SignsAtMost, withLeader: leader.Type != CharacterType.VIPNun);
        OutBuildingNeedAction(leader).Then(leader.StopRepeatShowEmoji);
    }

    protected override void PrepareShow() => band.TakePlaces();

    protected override void StartShow()
    {
        band.Play();
        AudioManager.Instance.ShowBegins(Position);
        Dance();
        dancing = Every(DanceSeconds, Dance);
    }

    protected override void EndShow()
    {
        dancing?.Stop();
        EndDance();
        band.Rest();
        AudioManager.Instance.Applause(Position);
        EffectManager.Instance.GetConfetti(Vector3.Transform(StagePlaces[0], Node.World));
        foreach (var (i, seat) in civilianSeats.Index()) Collect(seat, PriceOf(i, CharacterType.Civilian));
        Collect(nobleSeats, BestSeat);
        civilianExit.Leave([.. civilianSeats.SelectMany(seat => seat.Leaders)], GetUp);
        vipExit.Leave([.. nobleSeats.Leaders], GetUp);
    }

    protected override async Routine TidyUp()
    {
        nextShow = Stage.Clock.World.Now + G.dc.gsd.sceneBase.LiveHouseShowCD;
        nextShowSign.Active = true;
        await Until(() => Stage.Clock.World.Now >= nextShow);
        nextShowSign.Active = false;
    }

    /// <summary>Noble guests pay for the box what the best sofa would cost them.</summary>
    private Currency BestSeat =>
        civilianSeats.Select((_, i) => PriceOf(i, CharacterType.VIP)).Aggregate(new Currency(0), (best, pay) => pay > best ? pay : best);

    private static Currency PriceOf(int sofa, CharacterType type) =>
        UpgradeManager.Instance.GetBuildIncome(BuildUnitId.LiveHouseSeatingNumber1 + sofa, type);

    private static Currency PriceOfDrink(CharacterType type) => UpgradeManager.Instance.GetIncome(BuildUnitId.LiveHouseWineIncome, false, type);

    private LiveHouseSeat? GetOneSeat(Character leader) => leader.Type == CharacterType.VIPNun
        ? nobleSeats.Free >= leader.CList.Count ? nobleSeats : null
        : civilianSeats.Find(seat => seat.Free > leader.CList.Count);

    /// <summary>Everybody moves differently from the one beside him, and now and then somebody drinks.</summary>
    private void Dance()
    {
        LetChildrenDance();
        int last = 0;
        foreach (var visitor in Seats.SelectMany(seat => seat.Visitors))
        {
            visitor.SetAnimationInt("LiveHouse", last = last == 0 ? Stage.Random.Next(1, 4) : (last + Stage.Random.Next(2)) % 3 + 1);
            visitor.SetAnimationInt("Drink", visitor is { HaveDrink: true, IsChild: false } && Stage.Random.Next(Sips) == 0 ? 1 : 0);
        }
    }

    /// <summary>Lets those who sit together pay together, so that one can read how much it is.</summary>
    private static void Collect(LiveHouseSeat seat, Currency pay)
    {
        var (bill, drink) = (new Currency(0), PriceOfDrink(seat.IsVIP ? CharacterType.VIP : CharacterType.Civilian));
        foreach (var visitor in seat.Visitors)
        {
            visitor.SetAnimationInt("LiveHouse", 1); // they clap until it is their turn to leave
            visitor.SetAnimationInt("Drink", 0);
            bill += visitor.HaveDrink ? pay + drink : pay;
            visitor.HaveDrink = false;
        }
        if (seat.Visitors.Any()) Earn(bill, seat.Position, Channel);
        GameSceneManager.Instance.dropCtrl?.IsShowItem([seat.DropPoint], BuildUnitId.LiveHouse, isExclusiveToNoble: seat.IsVIP);
    }

    private async Routine GetUp(Character visitor)
    {
        foreach (var seat in Seats) await seat.GetUp(visitor);
    }
}
