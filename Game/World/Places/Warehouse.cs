namespace Game;

/// <summary>A stock of one kind of thing. What is in it is saved for every world.</summary>
public class Warehouse
{
    private string Key => $"{Name}_{GameManager.Instance.WorldId}";

    public string Name { get; protected set; } = "";
    public int MaxCapacity { get; protected set; }
    public int NowCapacity { get; protected set; }

    /// <summary>What carriers are bringing. They count it themselves.</summary>
    public int IsGoingGetCapacity { get; set; }

    /// <summary>What consumers have reserved. They count it themselves.</summary>
    public int IsGoingUseCapacity { get; set; }

    /// <summary>Things that show the stock, one each.</summary>
    public Seat? ShowSeat { get; protected set; }

    /// <summary>Told after every change of the stock.</summary>
    public Signal NumberChangeAction { get; } = new();

    /// <summary>What a label over it says.</summary>
    public Phrase CapacityText => $"{NowCapacity}/{MaxCapacity}";

    public virtual void InitWarehouse(string name, int MaxC, Seat? seat = null)
    {
        (Name, MaxCapacity, ShowSeat) = (name, MaxC, seat);
        NowCapacity = PlayerPrefsDictionary.GetInt(Key, 0);
        UpdateSeat();
    }

    public void AddNumber(int number)
    {
        NowCapacity = Math.Clamp(NowCapacity + number, 0, MaxCapacity);
        PlayerPrefsDictionary.SetInt(Key, NowCapacity);
        UpdateSeat();
        NumberChangeAction.Send();
    }

    /// <summary>Takes something out; false when there is not enough.</summary>
    public bool UseNumber(int number)
    {
        if (NowCapacity < number) return false;
        AddNumber(-number);
        return true;
    }

    /// <summary>It will be full once everything on its way has arrived.</summary>
    public bool IsReadMax() => NowCapacity + IsGoingGetCapacity >= MaxCapacity;

    public bool IsMax() => NowCapacity >= MaxCapacity;
    public int GetRemaining() => MaxCapacity - NowCapacity;

    public virtual void UpdateMaxCapacity(int number) => MaxCapacity = number;

    private void UpdateSeat() => ShowSeat?.Show(NowCapacity);
}
