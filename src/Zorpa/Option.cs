/*
 * Splits command line words into pairs of name and value, and converts a value only when a command
 * asks for it. Read checks nothing but the pairing. Properties such as Size and Count then check
 * the value and throw a UsageException that names the option. Whether a name is known is up to the
 * command, which throws Unknown if not.
 */
using System.Globalization;
using System.Numerics;

namespace Zorpa;

/// <summary>One option of the command line: --size 640x1136.</summary>
internal sealed record Option(string Name, string Value)
{
    public string Language => OneOf("en", "ja", "ko", "th", "tw");
    public Vector2 Size => Pair('x') is { X: >= 1, Y: >= 1 } size ? size : throw Wrong("width and height, such as 640x1136");
    public Vector2 Point => Pair(',') ?? throw Wrong("a point, such as 320,568");
    /// <summary>
    /// Text that is no number gives null, which fails the pattern just as a negative number does.
    /// </summary>
    public float Seconds => Number(Value) is >= 0 and var seconds ? seconds : throw Wrong("seconds, such as 0.5");

    /// <summary>
    /// NumberStyles.None takes digits alone, so "-5", "+5" and " 5" are refused and 0 is the
    /// smallest result.
    /// </summary>
    public int Count => int.TryParse(Value, NumberStyles.None, CultureInfo.InvariantCulture, out var count) ? count : throw Wrong("a number, such as 5");

    public bool IsOn => Value switch { "on" or "1" => true, "off" or "0" => false, _ => throw Wrong("on or off") };

    public Uri Address => Uri.TryCreate(Value, UriKind.Absolute, out var address) && address.Scheme is "http" or "https"
        ? address : throw Wrong("an address, such as http://127.0.0.1:5000/");

    public string BuiltContent => File.Exists(Path.Combine(Value, ResourceConst.INDEX_FILE))
        ? Value : throw new UsageException($"\"{Value}\" holds no built content; --{Name} takes a folder that the content build has filled.");

    public string OneOf(params string[] names) => names.Contains(Value) ? Value : throw Wrong(string.Join(", ", names));

    /// <summary>
    /// TryParse also accepts any number as text, so IsDefined is needed to refuse "99" where no
    /// member has that value.
    /// </summary>
    public T OneOf<T>() where T : struct, Enum =>
        Enum.TryParse<T>(Value, ignoreCase: true, out var value) && Enum.IsDefined(value)
            ? value : throw Wrong(string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant());

    public UsageException Unknown => new($"There is no option --{Name} here. Read more with: zorpa help");

    /// <summary>Options in the order in which they were given.</summary>
    public static IEnumerable<Option> Read(string[] words)
    {
        // This runs only while somebody enumerates the result, so errors surface there and not at
        // the call. The word behind a name is taken as its value even if it begins with "--".
        for (var i = 0; i < words.Length; i += 2)
        {
            if (!words[i].StartsWith("--", StringComparison.Ordinal))
                throw new UsageException($"\"{words[i]}\" is not expected here. Read more with: zorpa help");
            if (i + 1 == words.Length) throw new UsageException($"{words[i]} needs a value behind it.");
            yield return new Option(words[i][2..], words[i + 1]);
        }
    }

    private UsageException Wrong(string expected) => new($"--{Name} takes {expected}; \"{Value}\" is something else.");

    private Vector2? Pair(char separator) =>
        Value.Split(separator) is [var first, var second] && Number(first) is { } x && Number(second) is { } y ? new Vector2(x, y) : null;

    /// <summary>
    /// TryParse accepts "NaN" and "Infinity", too; IsFinite keeps them out of sizes, points and
    /// waits.
    /// </summary>
    private static float? Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number) ? number : null;
}
