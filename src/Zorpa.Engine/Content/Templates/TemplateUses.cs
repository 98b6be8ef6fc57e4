namespace Zorpa.Engine;

/// <summary>The other templates that one names, known without reading it: so a large scene can be read bit by bit.</summary>
internal sealed class TemplateUses
{
    private readonly string[][] _used;

    private TemplateUses(string[][] used) => _used = used;

    public static TemplateUses Read(AssetFile file) => new([.. ContentXml.Read(file).Descendants("use")
        .Select(use => use.Attribute("template")?.Value).OfType<string>().Distinct().Select(file.Meanings)]);

    /// <summary>A template after all that it is made of. What is missing is left out; reading the template will tell.</summary>
    public static IReadOnlyList<string> AllOf(string template, Assets assets)
    {
        var found = new List<string>();
        var seen = new HashSet<string>();
        Add(template);
        return found;

        void Add(string name)
        {
            if (!seen.Add(name)) return;
            foreach (var meanings in assets.Find<TemplateUses>(name)!._used)
                if (Array.Find(meanings, meaning => assets.Find<TemplateUses>(meaning) is not null) is { } used) Add(used);
            found.Add(name);
        }
    }
}
