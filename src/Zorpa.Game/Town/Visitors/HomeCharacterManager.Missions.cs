using PB.Mission;

namespace Zorpa;

// The server hears of what was done for a visitor.
public sealed partial class HomeCharacterManager
{
    public void ClearDecoMission(PBUserMission mission, string charId, string decoId) { }

    /// <param name="toCharId">Who kept it company.</param>
    public void ClearCharacterMission(PBUserMission mission, string charId, string toCharId) { }

    public void ClearStoryMission(PBUserMission mission, string charId, bool isRight) { }

    public void ClearStoryReward(PBUserMission mission, string charId) { }
}
