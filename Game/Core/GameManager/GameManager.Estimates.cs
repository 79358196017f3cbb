namespace Game;

// The same for every building: what one service pays, how many of them fit into a minute, and how many people come for it.
// A building that is locked or missing earns nothing.
public sealed partial class GameManager
{
    private const int PewSeats = 3, TableSeats = 4;
    private const float BeersPerFamily = 1.4f, SoldiersPerFamily = 0.3f, DoctorsWay = 7;

    /// <summary>Civilians who come in a minute.</summary>
    public float Income_CivilianNumber() =>
        PerMinute(BuildUnitId.ReceptionTime) * MathF.Max(Effect(BuildUnitId.ReceptionNumsNumber), 3) * StarRelationData.CivilianNumberRatio;

    /// <summary>VIPs who come in a minute.</summary>
    public float Income_VIPNumber() =>
        MathF.Min(Effect(BuildUnitId.VIPNunNumber), PerMinute(BuildUnitId.VIPDecorationTime)) * StarRelationData.VipNumberRatio;

    public Currency ReceptionIncome(float visitors) =>
        Estimate(BuildingType.Reception, Pay(BuildUnitId.ReceptionIncome), visitors, StarRelationData.ReceptionRatio);

    public Currency ChurchesIncome(float visitors) =>
        Estimate(BuildingType.Churches, Pay(BuildUnitId.ChurchesIncome), PerMinute(BuildUnitId.ChurchesTime),
            MathF.Min(visitors, PewSeats * Effect(BuildUnitId.ChurchesSeatingNumber)), StarRelationData.ChurchesRatio);

    public Currency CanteenIncome(float visitors)
    {
        float meal = UpgradeManager.Instance.GetUnitTime(DirectorEffectType.CanteenEatTakeTime, BuildUnitId.Canteen, G.dc.gsd.sceneBase.CanteenEatTime);
        return Estimate(BuildingType.Canteen, Pay(BuildUnitId.CanteenCookIncome), 60 / meal,
                MathF.Min(visitors, TableSeats * Effect(BuildUnitId.CanteenSeatingNumber)), StarRelationData.CanteenRatio)
            + Estimate(BuildingType.BrewingHouse, Pay(BuildUnitId.CanteenWineIncome), visitors, BeersPerFamily);
    }

    public Currency LiveHouseIncome(float visitors)
    {
        var (pay, groups) = Rooms(UnitType.LiveHouseSeatingNumber, 4);
        return Estimate(BuildingType.LiveHouse, pay, PerMinute(BuildUnitId.LiveHouseShowTime, G.dc.gsd.sceneBase.LiveHouseShowCD),
            MathF.Min(visitors, PewSeats * groups), StarRelationData.LiveHouseRatio);
    }

    public Currency VIPDormitoryReceptionincome(float visitors) =>
        Estimate(BuildingType.VIPDormitory, Pay(BuildUnitId.VIPNunIncome), visitors, StarRelationData.VIPDormitoryReceptionRatio);

    public Currency VIPDormitoryRoomincome(float visitors) =>
        GuestRooms(BuildingType.VIPDormitory, UnitType.VIPDormitoryNumber, BuildUnitId.VIPDecorationTime, visitors, StarRelationData.VIPDormitoryRatio);

    public Currency LibraryIncome(float visitors) =>
        GuestRooms(BuildingType.Library, UnitType.LibraryRoom, BuildUnitId.LibraryDecorationTime, visitors, StarRelationData.LibraryRatio);

    public Currency MedicalIncome() =>
        Estimate(BuildingType.MedicalRoom, Pay(BuildUnitId.MedicalRoomIncome), MathF.Min(60 / G.dc.gsd.sceneBase.patientDelay, PerMinute(BuildUnitId.MedicalRoomTime, DoctorsWay)
            * MathF.Min(Effect(BuildUnitId.MedicalRoomDoctor), Effect(BuildUnitId.MedicalRoomBedNumber))), StarRelationData.MedicalRoomRatio);

    public Currency FarmIncome() =>
        Estimate(BuildingType.Farm, Pay(BuildUnitId.FarmFarmlandIncome), PerMinute(BuildUnitId.FarmCropMaturityTime, G.dc.gsd.sceneBase.ReapTime),
            MathF.Min(Effect(BuildUnitId.FarmFarmersNumber), Effect(BuildUnitId.FarmTransportersNumber)), StarRelationData.FarmRatio);

    public Currency BreweryIncome() =>
        Estimate(BuildingType.BrewingHouse, Rooms(UnitType.BrewingHouseIncome, 6).Pay,
            PerMinute(BuildUnitId.BrewingHouseTime, G.dc.gsd.sceneBase.BrewingTime), Effect(BuildUnitId.BrewingHouseWinemaker), StarRelationData.BreweryRatio);

    public Currency ParkIncome()
    {
        var vips = Pay(BuildUnitId.ParkVIPIncome) * Effect(BuildUnitId.ParkVIPSeatNumber);
        var civilians = Pay(BuildUnitId.ParkCivilianIncome) * Effect(BuildUnitId.ParkCivilianSeatNumber);
        return Estimate(BuildingType.Park, vips + civilians, PerMinute(BuildUnitId.ParkTime), StarRelationData.ParkRatio);
    }

    public Currency ArsenalIncome() => ArsenalSwordIncome() + ArsenalShieldIncome() + ArsenalHelmetIncome() + ArsenalArmourIncome()
        + Weapon(UnitType.ArsenalWeapon5Income, BuildUnitId.ArsenalWeapon5Time) + Weapon(UnitType.ArsenalWeapon6Income, BuildUnitId.ArsenalWeapon6Time);

    public Currency ArsenalSwordIncome() => Weapon(UnitType.ArsenalWeapon1Income, BuildUnitId.ArsenalWeapon1Time);
    public Currency ArsenalShieldIncome() => Weapon(UnitType.ArsenalWeapon2Income, BuildUnitId.ArsenalWeapon2Time);
    public Currency ArsenalHelmetIncome() => Weapon(UnitType.ArsenalWeapon3Income, BuildUnitId.ArsenalWeapon3Time);
    public Currency ArsenalArmourIncome() => Weapon(UnitType.ArsenalWeapon4Income, BuildUnitId.ArsenalWeapon4Time);

    // No more are sold than soldiers come.
    private Currency Weapon(UnitType maker, int time) => Estimate(BuildingType.Arsenal, Rooms(maker, 2).Pay,
        MathF.Min(PerMinute(time), SoldiersPerFamily * Income_CivilianNumber()), StarRelationData.ArsenalRatio);

    /// <summary>Groups of guests take the first room that is free, so the later ones earn only when many come.</summary>
    private static Currency GuestRooms(BuildingType building, UnitType room, int time, float groups, float ratio)
    {
        var pay = new Currency(0);
        float staying = groups / PerMinute(time), taken = 1; // the chance that all rooms so far are taken
        for (int number = 1; UpgradeManager.Instance.GetUnitLevel(BuildUnitId.GetUnitId(room, number)) > 0; number++)
        {
            float before = taken;
            taken = staying * before / (number + staying * before);
            pay += Pay(BuildUnitId.GetUnitId(room, number)) * (groups * (before - taken));
        }
        return Estimate(building, pay, ratio);
    }

    // One factor after the other, since each product is rounded.
    private static Currency Estimate(BuildingType building, Currency pay, params ReadOnlySpan<float> factors)
    {
        if (!UpgradeManager.Instance.GetBuildUnlock((int)building)) return new Currency(0);
        foreach (float factor in factors) pay *= factor;
        return pay;
    }

    /// <summary>What the rooms of a kind that are open pay on average, and how many there are.</summary>
    private static (Currency Pay, int Count) Rooms(UnitType type, int most)
    {
        var (sum, count) = (new Currency(0), 0);
        for (int number = 1; number <= most; number++)
        {
            int room = BuildUnitId.GetUnitId(type, number);
            if (UpgradeManager.Instance.GetUnitLevel(room) <= 0) continue;
            sum += Pay(room);
            count++;
        }
        return (count == 0 ? sum : sum * (1f / count), count);
    }

    private static Currency Pay(int unit) => UpgradeManager.Instance.GetIncome(unit, false, CharacterType.None);
    private static float Effect(int unit) => UpgradeManager.Instance.GetUnitEffect(unit);
    private static float PerMinute(int unit, float pause = 0) => 60 / (UpgradeManager.Instance.GetUnitTime(unit, false, false) + pause);
}
