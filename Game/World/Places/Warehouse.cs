namespace Game;

/// <summary>A stock of one kind of thing. What is in it is saved for every world.</summary>
public sealed class Warehouse
{
    private string Key => $"{Name}_{GameManager.Instance.WorldId}";
    private string ArmsKey => $"{Name}_carried_{GameManager.Instance.WorldId}";

    public string Name { get; private set; } = "";
    public int MaxCapacity { get; private set; }
    public int NowCapacity { get; private set; }

    /// <summary>What carriers are bringing. They count it themselves.</summary>
    public int IsGoingGetCapacity { get; set; }

    /// <summary>What consumers have reserved. They count it themselves.</summary>
    public int IsGoingUseCapacity { get; set; }

    /// <summary>Things that show the stock, one each.</summary>
    public Seat? ShowSeat { get; private set; }

    /// <summary>Told after every change of the stock.</summary>
    public Signal NumberChangeAction { get; } = new();

    /// <summary>What a label over it says.</summary>
    public Phrase CapacityText => $"{Math.Min(NowCapacity, MaxCapacity)}/{MaxCapacity}";

    private int InArms
    {
        get => PlayerPrefsDictionary.GetInt(ArmsKey, 0);
        set => PlayerPrefsDictionary.SetInt(ArmsKey, value);
    }

    /// <summary>What somebody was bringing when the game ended is here now, even where there is no room for it.</summary>
    public void InitWarehouse(string name, int capacity, Seat? seat = null)
    {
        (Name, MaxCapacity, ShowSeat) = (name, capacity, seat);
        Keep(PlayerPrefsDictionary.GetInt(Key, 0) + InArms);
        InArms = 0;
    }

    /// <summary>Somebody has so much in his arms for it. Nothing of it is lost if the game ends before he is here.</summary>
    public void Expect(int number) => InArms += number;

    /// <summary>Takes in what has been brought here.</summary>
    public void Receive(int number)
    {
        InArms -= number;
        AddNumber(number);
    }

    public void AddNumber(int number) => Change(Math.Clamp(NowCapacity + number, 0, Math.Max(NowCapacity, MaxCapacity)));

    /// <summary>What was taken out comes back, even where there is no room for it any more.</summary>
    public void TakeBack(int number) => Change(NowCapacity + number);

    /// <summary>Takes something out; false when there is not enough.</summary>
    public bool UseNumber(int number)
    {
        if (NowCapacity < number) return false;
        AddNumber(-number);
        return true;
    }

    /// <summary>Whether it will be full once everything on its way has arrived.</summary>
    public bool IsReadMax() => NowCapacity + IsGoingGetCapacity >= MaxCapacity;

    public bool IsMax() => NowCapacity >= MaxCapacity;
    public int GetRemaining() => MaxCapacity - NowCapacity;

    public void UpdateMaxCapacity(int number) => MaxCapacity = number;

    private void Change(int number)
    {
        Keep(number);
        NumberChangeAction.Send();
    }

    private void Keep(int number)
    {
        NowCapacity = number;
        PlayerPrefsDictionary.SetInt(Key, number);
        ShowSeat?.Show(number);
    }
}
