namespace Game;

// Soldiers before a shelf. Each has a place of his own there, and goes behind the backs of the others.
public sealed partial class WeaponWarehouse
{
    private const int Glances = 4;
    private const float BeforeShelf = 0.8f, ShelfWidth = 1.4f, Aisle = 1.65f, Elbow = 0.2f, TakeSeconds = 1, AdmireSeconds = 1;

    private readonly List<Vector3> buyers = [];

    /// <summary>Nobody else finds room before it.</summary>
    public bool IsCrowded => buyers.Count >= Columns;

    /// <summary>A soldier buys the best weapon, if possible one that nobody stands before. False when there is none.</summary>
    public async Routine<bool> GoToGetOne(Character soldier)
    {
        if (OnOffer.MaxBy(slot => (RoomAt(slot.WeaponPos.Position) > Elbow, WorthOf(slot.Uid), RoomAt(slot.WeaponPos.Position))) is not { } slot) return false;
        slot.state = WeaponSeatState.CustomerBuying;
        var forward = slot.WeaponPos.Forward;
        var place = (slot.WeaponPos.Position + BeforeShelf * forward) with { Y = soldier.Position.Y };
        buyers.Add(place);
        bool isSold = false;
        try
        {
            await Approach(soldier, place);
            soldier.Node.Face(-forward);
            soldier.PlayAnimationNow($"Takeweapon{Weapon + 1}");
            await Seconds(TakeSeconds);
            soldier.characterBody.ShowWeapon(WeaponName, LookOf(slot.Uid));
            UseWeaponBySeat(slot);
            isSold = true;
            await Seconds(AdmireSeconds);
        }
        finally
        {
            buyers.Remove(place);
            if (!isSold) slot.state = WeaponSeatState.HaveOne; // he has gone without it
        }
        return true;
    }

    /// <summary>Lets a soldier look for a weapon where there is none, so that one sees what he wants.</summary>
    public async Routine LookRound(Character soldier)
    {
        var place = Enumerable.Range(0, Glances)
            .Select(_ => Position + new Vector3(ShelfWidth * (Stage.Random.NextSingle() - 0.5f), 0, -BeforeShelf)).MaxBy(RoomAt);
        buyers.Add(place);
        try
        {
            await Approach(soldier, place);
            soldier.Node.Face(Vector3.UnitZ);
            soldier.ShowEmoji(EmojiType.Sword, time: AdmireSeconds);
            await Seconds(AdmireSeconds);
        }
        finally
        {
            buyers.Remove(place);
        }
    }

    /// <summary>Sends a soldier to a place before this shelf, behind those who stand before others.</summary>
    private Wait Approach(Character soldier, Vector3 place)
    {
        float aisle = Position.Z - Aisle;
        return soldier.LineMove(soldier.Position with { Z = aisle }, place with { Z = aisle }, place);
    }

    /// <summary>How far the next buyer is from there.</summary>
    private float RoomAt(Vector3 place) => buyers.Select(other => MathF.Abs(other.X - place.X)).DefaultIfEmpty().Min();

    private void UseWeaponBySeat(WeaponData slot)
    {
        BuildSceneBase.Earn(WorthOf(slot.Uid), slot.WeaponPos.Position, "ArsenalIncome");
        Clear(slot);
    }
}
