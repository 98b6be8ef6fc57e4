using System.Buffers;

namespace Zorpa.Engine;

/// <summary>
/// Where lines may end, by the habits of each script: at blanks, between Japanese and Chinese signs, and in Thai,
/// which writes words together, rather between syllables than inside them. The caller keeps marks with their letters.
/// </summary>
internal static class TextBreaks
{
    private const char SoftBreak = '\u200B';

    private static readonly SearchValues<char> NeverFirst = SearchValues.Create(
        "!),.:;?]}%~…‥’”·、。，．・：；！？％～〜ー）］｝〕〉》」』】〗ゝゞヽヾ々゛゜"
        + "ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶะาำๅๆฯ");

    private static readonly SearchValues<char> NeverLast = SearchValues.Create("([{‘“（［｛〔〈《「『【〖$＄￥#＃เแโใไ");

    /// <summary>Its writer marked where words end, and wants lines to end there.</summary>
    public static bool AreMarked(ReadOnlySpan<char> letters) => letters.Contains(SoftBreak);

    /// <summary>What may happen before the letter at an index, which is not the first.</summary>
    public static TextBreak Before(ReadOnlySpan<char> letters, int at)
    {
        var (last, first) = (letters[at - 1], letters[at]);
        if (last == '\n') return TextBreak.Line;
        if (IsBlank(first) || first == '\n') return TextBreak.Never;
        if (IsBlank(last)) return TextBreak.Word;
        if (NeverFirst.Contains(first) || NeverLast.Contains(last)) return TextBreak.Never;
        if (IsIdeographic(last) || IsIdeographic(first))
            return char.IsPunctuation(last) || char.IsPunctuation(first) ? TextBreak.Word : TextBreak.Syllable;
        return IsThai(last) && IsThai(first) ? InThai(letters, at) : TextBreak.Letter;
    }

    public static bool IsThai(char letter) => letter is >= '\u0E01' and <= '\u0E5B';

    private static bool IsBlank(char letter) => letter is ' ' or '\t' or '\u3000' or SoftBreak;

    /// <summary>Kana, Chinese signs and their wide companions. Surrogates are rare signs and little pictures.</summary>
    private static bool IsIdeographic(char letter) =>
        letter is >= '\u2E80' and <= '\u9FFF' or >= '\uF900' and <= '\uFAFF' or >= '\uFF01' and <= '\uFF9F' || char.IsSurrogate(letter);

    /// <summary>
    /// A vowel written first begins a syllable; after a short one it mostly goes on with the same word. Some vowels
    /// need a consonant after them, and a last consonant alone is no syllable.
    /// </summary>
    private static TextBreak InThai(ReadOnlySpan<char> letters, int at)
    {
        var vowel = letters[..at].TrimEnd("่้๊๋") is [.., var last] ? last : default;
        if (letters[at] is >= 'เ' and <= 'ไ') return vowel is 'ะ' or 'ำ' ? TextBreak.Cluster : TextBreak.Syllable;
        var isLast = at + 1 == letters.Length || !IsThai(letters[at + 1]);
        return isLast || vowel is 'ั' or 'ื' or '็' ? TextBreak.Never : TextBreak.Cluster;
    }
}
