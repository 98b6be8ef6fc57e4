namespace Zorpa.Sdk;

/// <summary>What came of one purchase, or of several, with commas between them. Null where there is nothing to say.</summary>
internal sealed record Receipt(string? Products, string? ReturnParams)
{
    public static Receipt Of(params IReadOnlyCollection<PaidOrder> orders) =>
        new(Join(orders.Select(order => order.ProductId)), Join(orders.Select(order => order.ReturnParam)));

    private static string? Join(IEnumerable<string?> texts) =>
        texts.OfType<string>().ToList() is { Count: > 0 } all ? string.Join(',', all) : null;
}
