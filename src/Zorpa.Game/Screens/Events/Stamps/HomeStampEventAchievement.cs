/*
 * Draws one stamp of the card with its picture, title and progress. UpdateView stores which stamp
 * it is and calls UpdateUI, which looks up the player's progress afresh, so UpdateUI can be called
 * again alone once that progress has changed. HomeStampEventAchievementReward extends UpdateUI and
 * SetClearUI to add its present.
 */
using PB.Event;

namespace Zorpa;

/// <summary>One stamp of a card: what there is to do for it, and how far that is.</summary>
[Bundleable("Home_P_StampEventAchievement")]
public class HomeStampEventAchievement : BaseView
{
    [Authored] private Image _achievementThumbnail = null!;
    [Authored] private Text _achievementTitle = null!;
    [Authored] private Slider _progress = null!;
    [Authored] private Text _progressText = null!;
    [Authored] private SceneObject _completed = null!;

    protected int EventNo { get; private set; }

    /// <summary>
    /// Unset until UpdateView has run; UserData and UpdateUI both depend on it.
    /// </summary>
    protected PBAchievementEvent AchievementData { get; private set; } = null!;

    /// <summary>Null before the player has done anything for it.</summary>
    protected PBUserAchievement? UserData => UserAchievement.GetUserAchievementByEventNoAndSeq(EventNo, AchievementData.Seq);

    public void UpdateView(int eventNo, PBAchievementEvent stamp)
    {
        (EventNo, AchievementData) = (eventNo, stamp);
        UpdateUI();
    }

    public virtual void UpdateUI()
    {
        _achievementThumbnail.Sprite = QuentaResources.AchievementThumbnail(AchievementData.TypeName());
        _achievementTitle.Value = AchievementData.Title();
        _progressText.Value = Localizator.ToLocalString("#ui_progressbar", AchievementData.Count(UserData), $"{AchievementData.Goal}");
        // The cast applies before the division, which would otherwise drop the fraction: 362 of
        // 500 gives 0.724 rather than 0. Without a record the bar stands at 0.
        _progress.Value = (float)(UserData?.Count ?? 0) / AchievementData.Goal;
        SetClearUI(AchievementData.IsReached(UserData));
    }

    protected virtual void SetClearUI(bool isClear) => (_completed.IsActive, _progress.Object.IsActive) = (isClear, !isClear);
}
