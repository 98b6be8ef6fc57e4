using System.Text;
using System.Text.RegularExpressions;

namespace Zorpa.ContentBuild;

/// <summary>Finds the names of other assets in a file: everything in quotes that looks like "interface/panel".</summary>
internal static partial class References
{
    public static IEnumerable<string> In(SourceFile file) => file.Extension == ".svg"
        ? []
        : Name().Matches(Encoding.UTF8.GetString(file.Bytes)).Select(match => match.Groups[1].Value.ToLowerInvariant());

    [GeneratedRegex("""["']([\w.-]+(?:/[\w.-]+)+)["']""")]
    private static partial Regex Name();
}
