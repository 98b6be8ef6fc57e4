/*
 * Sends errors to OstrelService as one line of text that names the calling method. The other log
 * methods have empty bodies, so their arguments are still worked out but go nowhere.
 */
using System.Collections;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text;

namespace Zorpa;

/// <summary>The game's log. Only errors leave the device.</summary>
public static class Debug
{
    public static void Log(params object?[]? values) { }

    public static void LogWarning(params object?[]? values) { }

    public static void LogException(Exception? error) { }

    public static void FileLog(string? text) { }

    /// <summary>Begins with the caller's class and method; the values follow.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    public static void LogError(params object?[]? values)
    {
        if (values is null) return;
        // Frame 1 is the direct caller, which holds only while LogError keeps a frame of its own;
        // hence NoInlining.
        var caller = new StackFrame(1).GetMethod();
        var message = new StringBuilder($"[{caller?.DeclaringType?.FullName}::{caller?.Name}]");
        foreach (var value in values) message.Append(", ").Append(TextOf(value));
        OstrelService.VulmError(message.ToString(), "", "");
    }

    /// <summary>
    /// Text is tested before IEnumerable because a string is also a sequence of characters. A list
    /// of 1 and 2 is written as {1, 2, } in yellow.
    /// </summary>
    private static string? TextOf(object? value) => value switch
    {
        null => "null",
        string text => text,
        IEnumerable list => $"<color=yellow>{{{string.Concat(list.Cast<object?>().Select(item => $"{item}, "))}}}</color>",
        _ => value.ToString(),
    };
}
