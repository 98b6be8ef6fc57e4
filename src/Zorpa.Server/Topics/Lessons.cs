using PB.Common;

namespace Zorpa.Backend;

/// <summary>What the game has taught its player.</summary>
internal static class Lessons
{
    public static PBSuccessResponse Complete(Player player, Ask ask)
    {
        player.Learn(ask.Number("tutorialNo"));
        return new PBSuccessResponse { Success = true };
    }
}
