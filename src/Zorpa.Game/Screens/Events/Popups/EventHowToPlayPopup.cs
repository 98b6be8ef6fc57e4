using PB.Event;

namespace Zorpa;

/// <summary>The rules of an event, and what stands in the way there.</summary>
[Bundleable("Home_P_HowToPlay")]
[Later("the rules")]
public class EventHowToPlayPopup : BaseUI
{
    public void SetData(PBLimitRewardEventMaster master) { }

    public void SetData(PBGostopEventMaster master) { }
}
