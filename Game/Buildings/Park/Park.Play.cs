namespace Game;

// What people do until the round is over. Families go from one thing to the next; noble guests have theirs to themselves.
public sealed partial class Park
{
    private const float AskEvery = 1;

    private readonly List<ParkSeat> civilianSeats = [], vipSeats = [];
    private readonly Dictionary<Character, Wait> visits = [];

    private IEnumerable<ParkSeat> Seats => civilianSeats.Concat(vipSeats);

    /// <summary>Lets a family play. If the seesaw is free, the last two take it.</summary>
    private void Play(List<Character> family)
    {
        if (family is [.., var friend, var last] && FreeForTwo(civilianSeats) is { } forTwo)
        {
            PlayTogether(last, friend, forTwo);
            family.RemoveRange(family.Count - 2, 2);
        }
        foreach (var member in family) LookAround(member);
    }

    private void LookAround(Character visitor)
    {
        if (!GoNextSeat(visitor)) visits[visitor] = Run(WaitForSeat(visitor));
    }

    private async Routine WaitForSeat(Character visitor)
    {
        do await Seconds(AskEvery);
        while (!GoNextSeat(visitor));
    }

    /// <summary>Sends a visitor to what he has not done yet in this round, or to something once more. Some who play can be asked to join him.</summary>
    private bool GoNextSeat(Character visitor)
    {
        var free = civilianSeats.Where(seat => seat.IsFree).ToArray();
        Stage.Random.Shuffle(free);
        if (FreeForTwo(free.Where(IsNew)) is { } forTwo
            && civilianSeats.Find(seat => seat is { IsNormal: true, IsUsed: true } && !forTwo.HaveCivilians(seat.character!)) is { } other)
        {
            PlayTogether(visitor, other.character!, forTwo);
            return true;
        }
        if (free.Where(seat => !IsForTwo(seat)).MaxBy(seat => (IsNew(seat), seat.Appeal)) is not { } next) return false;
        next.Book(visitor);
        visits[visitor] = Run(PlayAlone(visitor, next));
        return true;

        bool IsNew(ParkSeat seat) => !seat.HaveCivilians(visitor);
    }

    private static ParkSeat? FreeForTwo(IEnumerable<ParkSeat> seats) => seats.FirstOrDefault(seat => seat is { IsFree: true, TogetherSeat.IsFree: true });

    private bool IsForTwo(ParkSeat seat) => civilianSeats.Exists(other => other.TogetherSeat is { } second && (seat == other || seat == second));

    private async Routine PlayAlone(Character visitor, ParkSeat seat)
    {
        await seat.Come();
        await seat.GetOn();
        await Seconds(seat.PlaySeconds);
        await seat.GetOff();
        LookAround(visitor);
    }

    /// <summary>Who was on his way when the bell rang still gets on. Before the ride he might have to wait where somebody else stands.</summary>
    private static async Routine Settle(ParkSeat seat)
    {
        await seat.Come();
        await seat.GetOn();
    }

    private void PlayTogether(Character visitor, Character friend, ParkSeat seat)
    {
        var last = civilianSeats.Find(place => place.character == friend);
        if (last is not null) visits[friend].Stop();
        seat.Book(visitor);
        seat.TogetherSeat!.Book(friend);
        visits[visitor] = visits[friend] = Run(Seesaw());

        async Routine Seesaw()
        {
            if (last is not null) await last.GetOff();
            await Both(place => place.Come());
            await Both(place => place.GetOn());
            await Seconds(seat.PlaySeconds);
            await Both(place => place.GetOff());
            LookAround(visitor);
            LookAround(friend);
        }

        Wait Both(Func<ParkSeat, Routine> step) => Wait.All([step(seat), step(seat.TogetherSeat!)]);
    }

    private void Ride(List<Character> guests)
    {
        var free = vipSeats.Where(seat => seat is { IsFree: true, TogetherSeat.IsFree: true }).ToArray();
        if (guests.Count < 2 || free.Length == 0) return;
        var seat = free[Stage.Random.Next(free.Length)];
        seat.Book(guests[0]);
        seat.TogetherSeat!.Book(guests[1]);
        if (seat.HasTurns) visits[guests[0]] = visits[guests[1]] = Run(TakeTurns(seat, seat.TogetherSeat));
        else
            foreach (var place in (ParkSeat[])[seat, seat.TogetherSeat]) visits[place.character!] = Run(Ride(place.character!, place));
    }

    /// <summary>Lets a noble guest stay on his ride until the round is over, or get off earlier where guests are curious.</summary>
    private async Routine Ride(Character guest, ParkSeat seat)
    {
        await seat.Come();
        await seat.GetOn();
        if (!Theme.Now.GuestsAreCurious) return;
        await Seconds(seat.PlaySeconds);
        await seat.GetOff();
        LookAround(guest);
    }

    private async Routine TakeTurns(ParkSeat seat, ParkSeat waiting)
    {
        while (true)
        {
            await Wait.All([seat.Come(), waiting.Come()]);
            await Wait.All([seat.GetOn(), waiting.GetOn()]);
            await Seconds(seat.PlaySeconds);
            var (rider, next) = (seat.character!, waiting.character!);
            await Wait.All([seat.GetOff(), waiting.GetOff()]);
            seat.Book(next);
            waiting.Book(rider);
        }
    }
}
