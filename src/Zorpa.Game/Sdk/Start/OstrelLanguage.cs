/*
 * Numbers the languages so that each value from 0 up is the index of its code in OstrelLanguages,
 * which means that a new language needs the same place in both.
 */
namespace Zorpa.Sdk;

/// <summary>In which the platform's own screens speak.</summary>
public enum OstrelLanguage
{
    /// <summary>
    /// Equals what Array.IndexOf returns for a code that isn't found.
    /// </summary>
    OstrelUserDefinedLanguage = -1,
    OstrelEnglish,
    OstrelSpanish,
    OstrelJapanese,
    OstrelKorean,
    OstrelThai,
    OstrelChineseSimplified,
    OstrelChineseTraditional,
    OstrelIndonesian,
    OstrelFrench,
    OstrelDeutsch,
    OstrelItaliano,
    OstrelPortuguese,
    OstrelVietnamese,
    OstrelArabic,
}
