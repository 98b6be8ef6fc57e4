using System.Numerics;

namespace Zorpa;

// While an invitation event runs, a bar above the list shows the way to its rewards.
public sealed partial class HomeInviteFriends
{
    private const float UPDATE_EVENT_UI_TIME = 0.3f;

    /// <summary>The last reward stands a little before the end of the bar.</summary>
    private const float SLIDER_WIDTH_OFFSET = 10;

    /// <summary>Of the rewards, above the middle of the bar.</summary>
    private const float StepHeight = 30;

    [Authored] private float _stretchedContentHeight;
    [Authored] private float _reducedContentHeight;
    [Authored] private Vector2 _eventedSocialNoticePosition;
    [Authored] private SceneObject _eventNotice = null!;
    [Authored] private Slider _eventSlider = null!;
    [Authored] private Particles _eventSliderHandleEffect = null!;
    [Authored] private SceneObject _eventItemInfoHolder = null!;
    [Authored] private Text _eventInfoText = null!;

    /// <summary>As the bar showed it last, also when the screen was closed since.</summary>
    private int _previousInviteCount;

    private Tween? _filling;

    /// <summary>Facebook has invitations of its own, which don't count.</summary>
    private static bool HasEvent => !IsFacebook && EventManager.HasInviteEvent;

    /// <summary>Shows how many friends were invited in the event, and what that brings.</summary>
    public void UpdateEventData(int inviteCount)
    {
        CollectAll();
        _eventInfoText.Value = Localizator.ToLocalString("#ui_invite_friends_event_progress", $"{inviteCount}");
        if (EventManager.InviteEvent is not { RewardInfoList: { Count: > 0 } rewards } running) return;
        var (goal, width) = (running.Target(), _eventSlider.Object.Area!.Size.X);
        foreach (var reward in rewards)
        {
            var step = GetContentItem<HomeInviteFriendsEventItem>()!;
            step.Object.Area!.AnchoredPosition = new Vector2((width - SLIDER_WIDTH_OFFSET) / goal * reward.InviteCount, StepHeight);
            step.UpdateItem(reward, isCompleted: inviteCount >= reward.InviteCount, isLastItem: reward == rewards[^1]);
        }
        _eventSlider.Maximum = goal;
        Fill(from: Math.Min(_previousInviteCount, inviteCount), inviteCount);
        _previousInviteCount = inviteCount;
    }

    private void InitEventNotice()
    {
        _eventNotice.IsActive = HasEvent;
        _eventSliderHandleEffect.Object.IsActive = false;
        var list = _scrollList.Object.Area!;
        list.Resize(list.Size with { Y = HasEvent ? _reducedContentHeight : _stretchedContentHeight });
        _warningNoFriends.Area!.AnchoredPosition = HasEvent ? _eventedSocialNoticePosition : Vector2.Zero;
    }

    private void Fill(int from, int to)
    {
        _filling?.Stop();
        ShowProgress(from);
        _eventSliderHandleEffect.Object.IsActive = from < to;
        if (from == to) return;
        _filling = Tween.Number(this, from, to, UPDATE_EVENT_UI_TIME, ShowProgress)
            .Then(() => _eventSliderHandleEffect.Object.IsActive = false);
    }

    private void ShowProgress(float count)
    {
        _eventSlider.Value = count;
        var end = _eventSliderHandleEffect.Object.Area!;
        end.AnchoredPosition = end.AnchoredPosition with { X = _eventSlider.Share * _eventSlider.Object.Area!.Size.X };
    }
}
