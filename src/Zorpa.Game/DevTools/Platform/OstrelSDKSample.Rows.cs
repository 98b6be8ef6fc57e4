/*
 * Lays out controls from top to bottom with a cursor that the whole class shares. BeginRows sets
 * the columns and the first height; then each row takes its rectangle from Take, draws its control
 * there and returns the answer at once. Each drawing pass has to call BeginRows first, or its rows
 * would go on below those of the last pass.
 */
using System.Globalization;
using System.Numerics;

namespace Zorpa;

// Pages and windows are lists of rows, one below the other.
public sealed partial class OstrelSDKSample
{
    private static readonly Columns Wide = new(Left: 15, Label: 300, Field: 290);
    private static readonly Columns Narrow = new(Left: 10, Label: 150, Field: 240);

    private Columns _columns = Wide;
    private int _y;

    private readonly record struct Columns(int Left, int Label, int Field);

    private void BeginRows(Columns columns, int top) => (_columns, _y) = (columns, top);

    /// <summary>
    /// The distance is the step to the next row, not the gap: a button 50 high with a distance of
    /// 60 leaves 10 free.
    /// </summary>
    private PixelRect Take(int width, int height, int distance)
    {
        var place = new PixelRect(_columns.Left, _y, width, height);
        _y += distance;
        return place;
    }

    /// <summary>A button of its own, and whether it was tapped.</summary>
    private bool Row(string words) => Button(Take(300, 50, 60), words);

    private bool Edit(string words, bool isOn) => Toggle(Take(300, 40, 50), words, isOn);

    private string Edit(string label, string text, bool isMasked = false) => Field(Beside(label), text, isMasked);

    /// <summary>What is no number changes nothing.</summary>
    private T Edit<T>(string label, T number) where T : struct, IBinaryInteger<T> =>
        T.TryParse(Edit(label, $"{number}"), NumberStyles.Integer, CultureInfo.InvariantCulture, out var typed) ? typed : number;

    /// <summary>
    /// The list works with positions, so the value is looked up in Values and the chosen position
    /// is turned back. The value has to be a defined one, as IndexOf gives -1 for others.
    /// </summary>
    private T Choose<T>(string label, T value) where T : struct, Enum =>
        Options<T>.Values[DropDown(Beside(label), Array.IndexOf(Options<T>.Values, value), Options<T>.Names)];

    /// <summary>
    /// Takes one row for both halves. In the wide columns the field starts at 15 + 300 + 10 = 325.
    /// </summary>
    private PixelRect Beside(string label)
    {
        var place = Take(_columns.Label, 40, 50);
        Label(place with { Y = place.Y + 8, Height = 32 }, label);
        return place with { X = place.X + _columns.Label + 10, Width = _columns.Field };
    }

    private static class Options<T> where T : struct, Enum
    {
        /// <summary>
        /// Sorted again because GetValues orders by unsigned value, which puts negative members
        /// last. Names is built from this, so it has to stay below.
        /// </summary>
        public static readonly T[] Values = [.. Enum.GetValues<T>().Order()];
        public static readonly string[] Names = Array.ConvertAll(Values, value => $"{value}");
    }
}
