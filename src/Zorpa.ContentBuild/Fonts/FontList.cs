namespace Zorpa.ContentBuild;

/// <summary>What the content says about fonts.</summary>
/// <param name="Packages">Versions by npm package.</param>
/// <param name="Languages">Files for each language, main one first.</param>
/// <param name="Bold">Heavier faces of the same families.</param>
internal sealed record FontList(Dictionary<string, string> Packages, Dictionary<string, string[]> Languages, string[] Bold)
{
    public IEnumerable<string> Files => Languages.Values.SelectMany(files => files).Concat(Bold).Distinct();
}
