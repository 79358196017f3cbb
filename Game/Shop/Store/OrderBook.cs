using System.Text.Json;

namespace Game;

/// <summary>
/// What has been paid for, in a file beside the saves. It is written before anything is handed over. The saves note in one go with the goods that they
/// have come: so whatever is lost when the program is killed, the two together know what is still owed.
/// </summary>
public sealed class OrderBook
{
    private readonly string? path;
    private readonly List<Order> orders = [];

    /// <summary>Without a folder it is forgotten with the program.</summary>
    public OrderBook(string? folder)
    {
        if (folder is null) return;
        path = Path.Combine(folder, "orders.json");
        if (!File.Exists(path)) return;
        try
        {
            orders = JsonSerializer.Deserialize<List<Order>>(File.ReadAllBytes(path)) ?? throw new JsonException("it is empty");
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException)
        {
            Stage.Current.Log.Error($"The book of orders cannot be read and is set aside: {fault.Message}");
            SetAside(path);
        }
        Close();
    }

    /// <summary>Everything that was ever paid for, the oldest first.</summary>
    public IReadOnlyList<Order> All => orders;

    /// <summary>What the player has not got yet.</summary>
    public Order? Find(Predicate<Order> fits) => orders.Find(order => !order.IsClosed && !IsDelivered(order) && fits(order));

    /// <summary>False when it cannot be written down, and then nothing may be charged.</summary>
    public bool Add(Order order)
    {
        orders.Add(order);
        if (Write()) return true;
        orders.Remove(order);
        return false;
    }

    /// <summary>Notes that the player has got the goods. It has to be called in the frame in which they are given.</summary>
    public static void MarkDelivered(Order order) => PlayerPrefsDictionary.SetInt(Key(order), 1);

    private static bool IsDelivered(Order order) => PlayerPrefsDictionary.HasKey(Key(order));
    private static string Key(Order order) => $"store_order_{order.Number:N}";

    private static void SetAside(string path)
    {
        try
        {
            File.Move(path, path + ".damaged", overwrite: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Stage.Current.Log.Error(fault.Message);
        }
    }

    // What the saves say at the start has reached the disk. Should they be lost one day, these goods are not owed again.
    private void Close()
    {
        int closed = 0;
        for (int i = 0; i < orders.Count; i++)
        {
            if (orders[i].IsClosed || !IsDelivered(orders[i])) continue;
            orders[i] = orders[i] with { IsClosed = true };
            closed++;
        }
        if (closed > 0) Write();
    }

    private bool Write()
    {
        if (path is null) return true;
        try
        {
            var draft = path + ".new";
            using (var file = File.Create(draft))
            {
                JsonSerializer.Serialize(file, orders);
                file.Flush(flushToDisk: true);
            }
            File.Move(draft, path, overwrite: true);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Stage.Current.Log.Error($"The book of orders cannot be written: {fault.Message}");
            return false;
        }
    }
}
