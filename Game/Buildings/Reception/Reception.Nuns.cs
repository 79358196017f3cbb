namespace Game;

// Nuns begin here, work here, and wait out of sight while there is nothing for them to do.
public sealed partial class Reception
{
    private const float LanternSeconds = 0.5f, NunsApart = 0.9f;

    private readonly List<Character> hiddenNuns = [];

    /// <summary>How many nuns there are to be.</summary>
    public int MaxNunNumber => (int)UpgradeManager.Instance.GetUnitEffect(BuildUnitId.ReceptionNumsNumber);

    /// <summary>How many there are, wherever they were made.</summary>
    public int NowNunNumber { get; private set; }

    public int InitNunNumber { get; set; }

    /// <summary>Counts the nuns that another building has made when the world opened.</summary>
    public void CutNunNumber(int number)
    {
        NowNunNumber += number;
        InitNunNumber -= number;
    }

    /// <summary>A new nun enters through the door of the part that needs her most.</summary>
    public void NunInitIntoBuilding(Character character)
    {
        var zone = FindWork();
        character.Position = zone.CreatePos.Position;
        zone.NunIntoBuilding(character);
    }

    /// <summary>A nun comes back.</summary>
    public void NunIntoBuilding(Character character) => FindWork().NunIntoBuilding(character);

    /// <summary>Some of the nuns are on their way to bed when the world opens, unless their house is quite new.</summary>
    public void InitNunGoToSleep(int number)
    {
        int free = MaxNunNumber - NowNunNumber;
        if (free < 2 || GameManager.Instance.IsFirstInitGame() || !BuildManager.Instance.IsUnlock(BuildUnitId.Dormitory)) return;
        int count = Stage.Random.Next(1, Math.Max(2, Math.Min(number, free)));
        for (int i = 0; i < count; i++) Run(SendToBed(CharacterManager.Instance.CreateNun(CharacterType.Nun), behind: i));
        CutNunNumber(count);
    }

    /// <summary>There is no room for her. She waits behind the door.</summary>
    internal void Park(Character nun)
    {
        hiddenNuns.Add(nun);
        nun.Active = false;
    }

    private ReceptionZone FindWork() => receptionZones.MinBy(zone => (zone.NowNunQueuesNumber(), zone.TurnOfNuns))!;

    private void HireNun()
    {
        if (NowNunNumber >= MaxNunNumber) return;
        NowNunNumber++;
        CharacterManager.Instance.CreateWorkingNun(CharacterType.Nun);
    }

    /// <summary>One of those who wait behind the door comes back as soon as there is room.</summary>
    private void ShowHiddenNuns()
    {
        if (hiddenNuns.Count == 0 || receptionZones.Find(zone => !zone.IsWaitRegionFull()) is not { } zone) return;
        var nun = hiddenNuns[0];
        hiddenNuns.RemoveAt(0);
        nun.Active = true;
        zone.NunIntoBuilding(nun);
    }

    private async Routine SendToBed(Character nun, int behind)
    {
        nun.Position = bedtimePoint.Position - NunsApart * behind * bedtimePoint.Forward; // one behind the other, or they would walk as one
        nun.PhysicalStrength = 0;
        await Seconds(LanternSeconds); // she has no body before
        nun.NunTakeLantern(true);
        nun.M_NunLife?.ShowLife(0, 0, isBrief: false);
        _ = NunsPathManager.Instance.NunGoToDormitory(nun);
    }
}
