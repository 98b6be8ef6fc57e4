/*
 * The whole content is run through ContentCheck, with FindTexts put in as the reader of templates
 * and materials, so that a text key without a text is reported like any other mistake. The texts
 * have to be loaded by Localizator.PreInit before the check starts, as FindTexts looks them up.
 */
using System.Reflection;
using System.Text.RegularExpressions;

namespace Zorpa.Tests;

public sealed partial class ContentTests
{
    [Fact]
    public void All_content_can_be_read_and_the_texts_that_templates_name_exist()
    {
        using var host = new Host(new HostSettings { Assemblies = [Assembly.Load("Zorpa.Game")] });
        Assert.True(host.Assets.Find<Sprite>("interface/panel") is not null, "The content isn't there; build this project again.");
        Localizator.PreInit();
        host.Assets.Learn("template", FindTexts);
        host.Assets.Learn("material", FindTexts);
        // The messages are joined and compared with an empty text, so a failure shows them all at
        // once.
        Assert.Equal("", string.Join('\n', ContentCheck.Run(host).Select(mistake => mistake.Message)));
    }

    /// <summary>
    /// A key is known to be missing when ToLocalString gives it back unchanged. The search stops at
    /// the first such key of a file. A quoted "#shop_title" is taken for a key, but "#FFFFFF" is
    /// not, for want of small letters and an underscore.
    /// </summary>
    private static string[] FindTexts(AssetFile file)
    {
        var lines = file.ReadText().Split('\n');
        for (var i = 0; i < lines.Length; i++)
            foreach (Match key in TextKey().Matches(lines[i]))
                if (Localizator.ToLocalString(key.Value) == key.Value)
                    throw new ContentException(file.Source, i + 1, $"There is no text {key.Value}.");
        return lines;
    }

    /// <summary>Colours begin with the same sign.</summary>
    [GeneratedRegex("(?<=\")#[a-z]+_\\w+(?=\")")]
    private static partial Regex TextKey();
}
