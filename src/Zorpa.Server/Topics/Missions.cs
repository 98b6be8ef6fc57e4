using PB.Common;
using PB.Mission;

namespace Zorpa.Backend;

/// <summary>What the player has done for a visitor.</summary>
internal static class Missions
{
    public static PBMissionClearResponse Clear(Player player, Ask ask) => player.ClearMission(ask.Read<PBMissionClearRequest>());

    /// <summary>The photo of a story that was remembered well.</summary>
    public static PBStringResponse Claim(Player player, Ask ask) => new() { Val = player.ClaimPhoto(ask.Number("seq")) };
}
