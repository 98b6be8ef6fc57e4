using System.Text;
using System.Text.RegularExpressions;

namespace Zorpa.ContentBuild;

/// <summary>Finds the names of other assets in an asset: everything in quotes that looks like "interface/panel".</summary>
internal static partial class References
{
    public static IEnumerable<string> In(SourceAsset asset) => asset.Kind is SourceAsset.Picture or SourceAsset.Sound
        ? []
        : Name().Matches(Encoding.UTF8.GetString(asset.File.Bytes)).Select(match => match.Groups[1].Value.ToLowerInvariant());

    [GeneratedRegex("""["']([\w.-]+(?:/[\w.-]+)+)["']""")]
    private static partial Regex Name();
}
