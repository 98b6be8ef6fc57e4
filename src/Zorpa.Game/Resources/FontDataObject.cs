/*
 * Holds text settings in two levels: sets found by an id, and in each the entries for languages.
 * It only carries data and checks nothing, so ids or languages may repeat.
 */
namespace Zorpa;

/// <summary>Settings of texts that differ from language to language.</summary>
public sealed class FontDataObject
{
    /// <summary>
    /// Starts as an empty array, not null, so it can be looped over even when nothing was authored.
    /// </summary>
    [Authored("sets")] public FontDataSet[] DataSet { get; set; } = [];

    public sealed class FontDataSet
    {
        [Authored] public string Id { get; set; } = "";
        [Authored("languages")] public FontData[] Datas { get; set; } = [];
    }

    public sealed class FontData
    {
        [Authored] public string Language { get; set; } = "";
        [Authored] public string FontName { get; set; } = "";
        [Authored] public int FontSize { get; set; }
        [Authored] public float LineSpacing { get; set; }
        [Authored] public float LetterSpacing { get; set; }
    }
}
