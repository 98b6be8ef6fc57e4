using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace Zorpa;

/// <summary>
/// What a call asks for in its address: $"uid={uid}&amp;offset={offset}". Inserted values stay values, whatever they
/// contain; that is why only a text with a $ before it becomes a query.
/// </summary>
[InterpolatedStringHandler]
public sealed class Query(int literalLength, int formattedCount)
{
    private const int UsualValue = 8;

    private readonly StringBuilder _text = new(literalLength + formattedCount * UsualValue);

    public void AppendLiteral(string text) => _text.Append(text);

    public void AppendFormatted<T>(T value) =>
        _text.Append(Uri.EscapeDataString(Convert.ToString(value, CultureInfo.InvariantCulture) ?? ""));

    public override string ToString() => _text.ToString();
}
