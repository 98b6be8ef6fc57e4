using PB.Enum;
using Zorpa;

namespace PB.Stage;

public sealed partial class PBGameEndRequest : Message
{
    /// <summary>The values of <see cref="Status"/>. The last marks the copy that is saved while the stage is played.</summary>
    public const int Lost = 0, Won = 1, GivenUp = 2, Playing = 3;

    /// <summary>Whether a copy still there at the next start is sent. Of the tutorials only a win is.</summary>
    public bool CountsWhenLeft() => !StageType.IsTutorial(StageNo) || Status == Won;
}
