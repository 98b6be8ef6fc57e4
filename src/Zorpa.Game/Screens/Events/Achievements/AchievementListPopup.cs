using PB.Event;

namespace Zorpa;

/// <summary>Feats, with a prize for each.</summary>
[Bundleable("Home_P_AchievementList")]
[Later("the feats")]
public class AchievementListPopup : BaseUI
{
    public void SetData(PBAchievementEventMaster data) { }
}
