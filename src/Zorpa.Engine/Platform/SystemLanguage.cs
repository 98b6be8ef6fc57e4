using System.Runtime.InteropServices;
using SDL;

namespace Zorpa.Engine;

/// <summary>The language that the player's system speaks.</summary>
public static unsafe class SystemLanguage
{
    /// <summary>The first of the player's languages that the game knows, else "en".</summary>
    public static string Read()
    {
        using var locales = SDL3.SDL_GetPreferredLocales();
        for (var i = 0; i < (locales?.Count ?? 0); i++)
            if (Known(Text(locales![i].language), Text(locales[i].country)) is { } language) return language;
        return "en";
    }

    private static string? Known(string language, string country) => language switch
    {
        "ko" or "ja" or "th" or "en" => language,
        "zh" when country is "TW" or "HK" or "MO" => "tw",
        _ => null,
    };

    private static string Text(byte* text) => Marshal.PtrToStringUTF8((nint)text) ?? "";
}
