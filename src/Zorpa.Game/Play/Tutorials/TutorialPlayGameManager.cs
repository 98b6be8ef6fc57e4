using System.Collections;

namespace Zorpa;

/// <summary>The first shots of a new player.</summary>
[Later("the game")]
public class TutorialPlayGameManager : MainGameManager
{
    public override IEnumerator ReadyToGameStart()
    {
        OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_STAGE_01);
        return base.ReadyToGameStart();
    }
}
