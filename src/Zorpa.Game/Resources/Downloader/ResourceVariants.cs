using System.Text.RegularExpressions;

namespace Zorpa;

/// <summary>
/// Chooses among files that exist for several languages: "ui.ja" stands in for "ui", "message.ja.variant" for "message".
/// </summary>
internal static partial class ResourceVariants
{
    /// <summary>Endings that look like a language.</summary>
    private static readonly string[] ExceptList = [".bnk", ".txt"];

    /// <summary>One of each file: the first wanted variant there is, or the plain one.</summary>
    /// <param name="postfix">What the names of variants end with, behind their language.</param>
    public static IEnumerable<ResourceInfo> Choose(
        IEnumerable<string> names, IReadOnlyDictionary<string, ResourceInfo> listed, string postfix) =>
        from name in names.Select(name => PlainName(name, postfix)).Distinct()
        let candidates = ResourceConfiguration.variants.Select(variant => $"{name}.{variant}{postfix}").Append(name)
        let found = candidates.FirstOrDefault(listed.ContainsKey)
        where found is not null
        select listed[found];

    private static string PlainName(string name, string postfix)
    {
        if (!name.EndsWith(postfix, StringComparison.Ordinal)) return name;
        var ending = Ending().Match(name[..^postfix.Length]).Value;
        return ending == "" || ExceptList.Contains(ending + postfix) ? name : name[..^(ending.Length + postfix.Length)];
    }

    [GeneratedRegex(@"\.\w+$")]
    private static partial Regex Ending();
}
