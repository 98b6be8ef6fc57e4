namespace Zorpa.Sdk;

/// <summary>Orders that are paid for and that the game's server hasn't answered yet. They outlive the program.</summary>
internal sealed class PaidOrders
{
    private readonly PrivateFile<PaidOrder[]> _file = new("orders");
    private readonly Lock _turn = new();

    public PaidOrder[] Read()
    {
        lock (_turn) return _file.Read() ?? [];
    }

    /// <summary>An earlier order for the same product, which whoever asks now hears of. Null when there is none.</summary>
    public PaidOrder? TakeUp(PaidOrder order)
    {
        if (Read().FirstOrDefault(paid => paid.ProductId == order.ProductId) is not { } earlier) return null;
        var taken = earlier with { ReturnParam = order.ReturnParam };
        Change(orders => orders.Select(paid => paid == earlier ? taken : paid));
        return taken;
    }

    public void Add(PaidOrder order) => Change(orders => orders.Append(order));

    public void Remove(PaidOrder order) => Change(orders => orders.Where(other => other != order));

    private void Change(Func<PaidOrder[], IEnumerable<PaidOrder>> change)
    {
        lock (_turn) _file.Write([.. change(_file.Read() ?? [])]);
    }
}
