using System.Text;
using System.Text.RegularExpressions;

namespace Zorpa.ContentBuild;

/// <summary>
/// Finds the names of other assets in an asset: everything that looks like "interface/panel", alone or in a list, and
/// templates without a bundle, which the kit has.
/// </summary>
internal static partial class References
{
    public static IEnumerable<string> In(SourceAsset asset)
    {
        if (asset.Kind is SourceAsset.Picture or SourceAsset.Sound) return [];
        var text = Encoding.UTF8.GetString(asset.File.Bytes).ToLowerInvariant();
        return FullName().Matches(text).Select(match => match.Value)
            .Concat(Template().Matches(text).Select(match => $"{AssetFile.Kit}/{match.Groups[1]}"));
    }

    [GeneratedRegex(@"[\w.-]+(?:/[\w.-]+)+")]
    private static partial Regex FullName();

    [GeneratedRegex("""\b(?:template|like)=["']([\w.-]+)["']""")]
    private static partial Regex Template();
}
