using Zorpa;

namespace PB.Letter;

public sealed partial class PBLetterBoxResponse : Message
{
    /// <summary>The letters as shown, with most time left first.</summary>
    public IEnumerable<PBUserLetterBox> Shown() => UserLetterBoxList.OrderByDescending(letter => letter.SecondsLeft());
}
