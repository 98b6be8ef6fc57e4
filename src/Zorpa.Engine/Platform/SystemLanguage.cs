using System.Runtime.InteropServices;
using SDL;

namespace Zorpa.Engine;

/// <summary>The language that the player's system speaks.</summary>
public static unsafe class SystemLanguage
{
    /// <summary>"en" for one that the game doesn't know. Further languages of the player don't count.</summary>
    public static string Read()
    {
        using var locales = SDL3.SDL_GetPreferredLocales();
        return locales is { Count: > 0 } ? Known(Text(locales[0].language), Text(locales[0].country)) : "en";
    }

    private static string Known(string language, string country) => language switch
    {
        "ko" or "ja" or "th" => language,
        "zh" when country is "TW" or "HK" or "MO" => "tw",
        _ => "en",
    };

    private static string Text(byte* text) => Marshal.PtrToStringUTF8((nint)text) ?? "";
}
