/*
 * Shows the title of a jewel box event and a list with a single entry, the box handed to SetData.
 */
using PB.Event;

namespace Zorpa;

/// <summary>The box that is to be opened next, and what it wants.</summary>
[Bundleable("Home_P_JewelBoxList")]
public sealed partial class JewelBoxListPopup : BaseUI
{
    [Authored] private Text _title = null!;
    [Authored] private SectionedVerticalScrollList _achievementList = null!;

    public void SetData(PBJewelBoxEventMaster data, PBJewelBoxEvent box)
    {
        _title.Value = Localizator.ToLocalString(data.EventMaster.Title);
        // Read once here, so later progress shows only after another SetData. Null before the
        // player has done anything for the box.
        var progress = UserAchievement.GetUserJewelBoxAchievementByEventNoAndSeq(data.EventMaster.EventNo, box.Seq);
        _achievementList.InitScrollView([new JewelBoxListData(box, progress)]);
    }

    public override void OnClickOk() => OnClickClose();
}
