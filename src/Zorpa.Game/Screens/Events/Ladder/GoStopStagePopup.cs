using PB.Event;

namespace Zorpa;

/// <summary>The steps of a ladder, and what has come together on it.</summary>
[Bundleable("Home_EventGoStop")]
[Later("the steps")]
public class GoStopStagePopup : EventStagesScreen
{
    public void SetData(PBGostopEventMaster master) { }
}
