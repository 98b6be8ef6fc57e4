namespace Zorpa.Sdk;

/// <summary>Languages by the codes in which the platform knows them.</summary>
internal static class OstrelLanguages
{
    /// <summary>In the order of <see cref="OstrelLanguage"/>.</summary>
    private static readonly string[] Codes =
        ["en", "es", "ja", "ko", "th", "zh-Hans", "zh-Hant", "id", "fr", "de", "it", "pt", "vi", "ar"];

    public static string CodeOf(OstrelLanguage language) => Codes.ElementAtOrDefault((int)language) ?? "";

    public static OstrelLanguage Of(string code) => (OstrelLanguage)Array.IndexOf(Codes, code);
}
