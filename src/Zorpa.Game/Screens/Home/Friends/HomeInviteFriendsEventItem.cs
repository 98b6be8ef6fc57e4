/*
 * Fills one step of the invitation rewards. UpdateItem sets mark, thumbnail, condition and gauge
 * line, then leaves the paling to SetCompleted, which doesn't touch the mark when called alone.
 */
using PB.Event;

namespace Zorpa;

/// <summary>What waits on the way of the invitation event.</summary>
[Bundleable("Home_P_InviteFriends_EventItem")]
public sealed class HomeInviteFriendsEventItem : BaseView
{
    private const string CONDITION_TEXT_KEY = "#ui_invite_friends_event_count";
    private const float DoneAlpha = 0.5f;

    [Authored] private SceneObject? _completeMark;
    [Authored] private Image? _rewardThumbnail;
    [Authored] private Text? _rewardCount;
    [Authored] private Text? _conditionText;
    [Authored] private SceneObject? _gaugeLine;

    /// <summary>They pale when the player has the reward.</summary>
    [Authored] private List<Image> _images = [];

    public void UpdateItem(PBInviteEventReward reward, bool isCompleted, bool isLastItem)
    {
        _completeMark?.IsActive = isCompleted;
        ThumbnailHelper.UpdateItemSprite(_rewardThumbnail, _rewardCount, reward.ItemId, reward.Count);
        _conditionText?.Value = Localizator.ToLocalString(CONDITION_TEXT_KEY, $"{reward.InviteCount}");
        // The line leads on to the next item, so the last one has none.
        _gaugeLine?.IsActive = !isLastItem;
        SetCompleted(isCompleted);
    }

    public void SetCompleted(bool value)
    {
        // Only alpha is replaced, with a fixed value: the colour stays, and a second call doesn't
        // pale it further.
        foreach (var image in _images) image.Tint = image.Tint with { A = value ? DoneAlpha : 1 };
    }
}
