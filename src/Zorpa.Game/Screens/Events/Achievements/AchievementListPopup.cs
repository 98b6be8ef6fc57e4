/*
 * Shows an event's title and one row for each of its feats. Each row gets the whole event along
 * with its feat, since the event's number is needed to find the progress and to claim the prize.
 */
using PB.Event;

namespace Zorpa;

/// <summary>Feats, with a prize for each.</summary>
[Bundleable("Home_P_AchievementList")]
public sealed partial class AchievementListPopup : BaseUI
{
    [Authored] private Text _title = null!;
    [Authored] private SectionedVerticalScrollList _achievementList = null!;

    public void SetData(PBAchievementEventMaster data)
    {
        _title.Value = Localizator.ToLocalString(data.EventMaster.Title);
        _achievementList.InitScrollView([.. data.AchievementEvent.Select(feat => new AchievementListData(data, feat))]);
    }
}
