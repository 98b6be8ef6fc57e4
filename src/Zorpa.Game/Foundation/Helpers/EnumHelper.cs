namespace Zorpa;

public static class EnumHelper
{
    /// <summary>The value of that name or number; the lowest value when the text tells none.</summary>
    public static T ParseEnum<T>(string? text, bool ignoreCase = false) where T : struct, Enum =>
        Enum.TryParse<T>(text, ignoreCase, out var value) ? value : Enum.GetValues<T>()[0];
}
