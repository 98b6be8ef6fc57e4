using PB.Event;

namespace Zorpa;

/// <summary>The event to which the next feats belong.</summary>
[Bundleable("Achievement_ClearHeader")]
public sealed class AchievementClearHeader : ScrollListItem<PBEventMaster>
{
    [Authored] private Text _achievementTitle = null!;

    public override void UpdateItem() => _achievementTitle.Value = Localizator.ToLocalString(Data.Title);
}
