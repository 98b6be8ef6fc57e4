namespace Zorpa;

/// <summary>Cuts texts to a number of characters. What a surrogate pair stands for counts as one.</summary>
public static class StringExtension
{
    private const string Ellipsis = "...";

    /// <summary>Shorter lengths have no room for an ellipsis.</summary>
    private const int LeastWithEllipsis = 5;

    public static bool Contains(string text, string part, StringComparison comparison) => text.Contains(part, comparison);

    public static string Limit(this string? text, int count) => text is null ? "" : text[..OffsetOf(text, count)];

    /// <summary>The ellipsis comes on top of the characters that stay.</summary>
    public static string LimitWithElipses(this string? text, int count, string? ellipsis = Ellipsis)
    {
        var head = text.Limit(count);
        if (count < LeastWithEllipsis || head.Length == (text ?? "").Length) return head;
        return head + (string.IsNullOrEmpty(ellipsis) ? Ellipsis : ellipsis);
    }

    /// <summary>Ends with a whole word when the last blank lies near the end. The ellipsis counts.</summary>
    public static string LimitWithElipsesOnWordBoundary(this string? text, int count)
    {
        if (count < LeastWithEllipsis) return text.Limit(count);
        var head = text.Limit(count - Ellipsis.Length);
        if (head.Length == (text ?? "").Length) return head;
        var blank = head.LastIndexOf(' ');
        var isNearEnd = blank > 0 && blank > OffsetOf(head, count - 10);
        return (isNearEnd ? head[..blank] : head) + Ellipsis;
    }

    public static bool IsValidURI(this string? text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https";

    /// <summary>Where the text ends after so many characters.</summary>
    private static int OffsetOf(string text, int count)
    {
        var offset = 0;
        for (; count > 0 && offset < text.Length; count--)
            offset += offset + 1 < text.Length && char.IsSurrogatePair(text[offset], text[offset + 1]) ? 2 : 1;
        return offset;
    }
}
