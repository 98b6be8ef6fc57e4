using PB.Enum;
using Zorpa;

namespace PB.Letter;

public sealed partial class PBLetterReceiveAllResponse : Message
{
    /// <summary>
    /// The shown letters that leave the list, each once. All but requests grant their item; one with an unknown item stays.
    /// </summary>
    public List<PBUserLetterBox> Received(IEnumerable<PBUserLetterBox> shown, Func<string, bool> isItem)
    {
        var letters = shown.ToLookup(letter => letter.LetterNo);
        return
        [
            .. LetterNo.Distinct().SelectMany(number => letters[number].Take(1))
                .Where(letter => letter.LetterType == PBLetterType.Request || isItem(letter.ItemId)),
        ];
    }
}
