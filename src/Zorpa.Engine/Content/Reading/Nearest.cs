namespace Zorpa.Engine;

/// <summary>Helps who mistyped a name.</summary>
public static class Nearest
{
    private const int FewNames = 16;

    /// <summary>The end of a sentence: the name that was probably meant, or all there are when they are few.</summary>
    public static string Hint(string word, IEnumerable<string> names)
    {
        var known = names.Distinct().Order(StringComparer.Ordinal).ToArray();
        if (known.Length == 0) return "there is none";
        var nearest = known.MinBy(name => Distance(word, name))!;
        if (Distance(word, nearest) <= Math.Max(2, word.Length / 3)) return $"did you mean \"{nearest}\"?";
        return known.Length <= FewNames ? $"there is {string.Join(", ", known)}" : $"the nearest name is \"{nearest}\"";
    }

    /// <summary>How many letters must be changed, added or taken away; letter case costs nothing.</summary>
    private static int Distance(string a, string b)
    {
        var costs = new int[b.Length + 1];
        for (var j = 0; j <= b.Length; j++) costs[j] = j;
        for (var i = 1; i <= a.Length; i++)
        {
            var diagonal = costs[0];
            costs[0] = i;
            for (var j = 1; j <= b.Length; j++)
            {
                var changed = diagonal + (char.ToLowerInvariant(a[i - 1]) == char.ToLowerInvariant(b[j - 1]) ? 0 : 1);
                diagonal = costs[j];
                costs[j] = Math.Min(changed, Math.Min(costs[j], costs[j - 1]) + 1);
            }
        }
        return costs[^1];
    }
}
