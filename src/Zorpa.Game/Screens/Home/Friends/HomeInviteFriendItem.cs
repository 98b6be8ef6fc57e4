/*
 * Shows somebody who can be invited, with the reward for it and a button that gives way to a tick.
 * A click hands the friend and a callback to HomeInviteFriends, which runs the callback after the
 * server has accepted, so that the row can change its button.
 */
using PB.Friend;

namespace Zorpa;

/// <summary>Somebody who doesn't play yet, and what it brings to invite them.</summary>
public sealed class HomeInviteFriendItem : LayoutElementData<PBProfile>
{
    [Authored] private Text _name = null!;
    [Authored] private ProfilePicture _thumbnail = null!;
    [Authored] private SceneObject _recommendTag = null!;
    [Authored] private Image _rewardImage = null!;
    [Authored] private Text _rewardCount = null!;
    [Authored] private Button _inviteButton = null!;
    [Authored] private Button _doneButton = null!;

    public void OnClickInviteButton()
    {
        if (!OstrelManager.IsSocialAccounts) return;
        SoundManager.PlaySfx("ui_click_friends");
        var friend = Data;
        UIManager.GetUI<HomeInviteFriends>()?.Invite(friend, () =>
        {
            // By then the row can show somebody else.
            if (Index >= 0 && Data == friend) ShowButton();
        });
    }

    public void OnClickDoneButton() => Dialogue.Show<BaseDialogue>(Dialogue.Notice("#warning_invite_friends_done"));

    protected override void OnCreated()
    {
        base.OnCreated();
        _inviteButton.Clicked += OnClickInviteButton;
        _doneButton.Clicked += OnClickDoneButton;
    }

    protected override void UpdateView()
    {
        _name.Value = Data.DisplayName;
        _thumbnail.Show(Data.PictureUrl);
        _recommendTag.IsActive = HomeInviteFriends.IsRecommended(Data.ProviderKey);
        // An item that isn't found leaves the picture as it was, while the count below is written
        // in any case.
        if (MasterData.GetItem(Config.INVITE_DEFAULT_REWARD) is { } reward)
            _rewardImage.Sprite = QuentaResources.Thumbnail(reward, Config.INVITE_DEFAULT_REWARD_COUNT);
        _rewardCount.Value = $"X{Config.INVITE_DEFAULT_REWARD_COUNT}";
        ShowButton();
    }

    /// <summary>
    /// Just one of the two buttons is active. Invite sets IsReceived before it runs the callback,
    /// or the old button would stay.
    /// </summary>
    private void ShowButton() => (_inviteButton.Object.IsActive, _doneButton.Object.IsActive) = (!Data.IsReceived, Data.IsReceived);
}
