using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Zorpa;

/// <summary>A row as the game uses it, filled from the row of the file.</summary>
public abstract partial class BaseData<TK> where TK : BaseToken
{
    private const char SEPERATOR = ',';

    private string? _key;

    /// <summary>What lookups compare; a number as its text.</summary>
    protected abstract string Key { get; }

    /// <summary>Rows that say false are left out.</summary>
    protected virtual bool IsEnable => true;

    /// <summary>What no other row of the table may have.</summary>
    protected virtual string ValidKey => Key;

    protected virtual bool IsValidCheck => true;

    public abstract void Parse(TK token);

    /// <summary>Looks whether the rows that this one names exist.</summary>
    public virtual void Validate() { }

    /// <summary>Made once, because every lookup asks every row for it.</summary>
    public string GetKey() => _key ??= Key;

    public bool GetEnable() => IsEnable;

    public string GetValidKey() => ValidKey;

    public bool GetValidCheck() => IsValidCheck;

    /// <summary>Gives the properties marked with <see cref="MessageKeyAttribute"/> the keys of this row's texts.</summary>
    protected void SetMessageKeys()
    {
        foreach (var property in GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            if (property.GetCustomAttribute<MessageKeyAttribute>() is { } mark) property.SetValue(this, $"#{Key}_{mark.PostFix}");
    }

    // A value that can't be read names its column, which is what the compiler says was passed: "token.sell_type".

    protected static string[] Split(string? text, [CallerArgumentExpression(nameof(text))] string column = "") =>
        text?.Split(SEPERATOR, StringSplitOptions.RemoveEmptyEntries) ?? throw Unreadable(text, "list", column);

    protected static int[] SplitToInt(string? text, [CallerArgumentExpression(nameof(text))] string column = "") =>
        [.. Split(text, column).Select(piece => ToInt(piece, column))];

    protected static int ToInt(string? text, [CallerArgumentExpression(nameof(text))] string column = "") =>
        int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw Unreadable(text, "whole number", column);

    protected static float ToFloat(string? text, [CallerArgumentExpression(nameof(text))] string column = "") =>
        float.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : throw Unreadable(text, "number", column);

    /// <summary>The value of that name or number.</summary>
    protected static T ToEnum<T>(string? text, bool ignoreCase = false, [CallerArgumentExpression(nameof(text))] string column = "")
        where T : struct, Enum =>
        Enum.TryParse<T>(text, ignoreCase, out var value)
            ? value
            : throw Unreadable(text, $"{typeof(T).Name} ({string.Join(", ", Enum.GetNames<T>())})", column);

    private static ColumnException Unreadable(string? text, string kind, string column) =>
        new(column[(column.LastIndexOf('.') + 1)..], text is null ? $"a {kind} is missing" : $"\"{text}\" is no {kind}");
}
