/*
 * Draws one letter as a row of the list, either as a friend's request with a picture or as a
 * present with its goods. UpdateView picks the half to show and at most one button for it, while
 * OnUpdate keeps the time left running. The three clickable buttons end in OnClick, which hands
 * the row's Data to the open HomeMessageBox. That box marks the letter as received and then calls
 * Renew.
 */
using System.Numerics;
using PB.Enum;

namespace Zorpa;

/// <summary>A letter with something in it, or one from a hungry friend.</summary>
public sealed class HomeMessageBoxItem : LayoutElementData<HomeMessageBoxItemData>
{
    [Authored] private SceneObject _profileType = null!;
    [Authored] private ProfilePicture _profileImage = null!;
    [Authored] private Text _profileMessage = null!;
    [Authored] private Text _profileSenderId = null!;

    [Authored] private SceneObject _rewardType = null!;
    [Authored] private Image _rewardImage = null!;
    [Authored] private Text _rewardTitle = null!;
    [Authored] private Text _rewardMessage = null!;
    [Authored] private Text _rewardSenderId = null!;

    [Authored] private Button _receiveButton = null!;

    /// <summary>For stickers, which the messenger hands over.</summary>
    [Authored] private Button _receiveBlueButton = null!;

    [Authored] private Button _sendButton = null!;
    [Authored] private SceneObject _doneButton = null!;
    [Authored] private Text _remainDay = null!;

    /// <summary>Where the present begins to fly.</summary>
    public Vector3 RewardPivot => _rewardImage.Transform.Position;

    /// <summary>The letter has been received.</summary>
    public void Renew() => UpdateView();

    protected override void OnCreated()
    {
        base.OnCreated();
        // The buttons share one handler, because the box decides by the letter and not by the
        // button pressed.
        foreach (var button in new[] { _receiveButton, _receiveBlueButton, _sendButton }) button.Clicked += OnClick;
    }

    protected override void OnUpdate()
    {
        // A row with a negative Index keeps its text, and its Data is not read.
        if (Index >= 0) _remainDay.Value = Data.TimeLeft;
    }

    protected override void UpdateView()
    {
        var letter = Data.Letter;
        var item = MasterData.GetItem(letter.ItemId);
        var isRequest = letter.LetterType == PBLetterType.Request;
        _profileType.IsActive = isRequest;
        // A request shows the friend even though it names an item, such as churros. A letter that
        // is no request and whose item is unknown shows neither half and no button to receive it.
        _rewardType.IsActive = !isRequest && item is not null;
        if (isRequest) ShowFriend();
        else if (item is not null) ShowReward(item);

        var isOpen = !Data.IsReceived;
        _sendButton.Object.IsActive = isOpen && isRequest;
        // The item can't be null behind the ! here, since _rewardType was made active above only
        // for a known one.
        _receiveBlueButton.Object.IsActive = isOpen && _rewardType.IsActive && item!.Type == ItemType.STAMP;
        _receiveButton.Object.IsActive = isOpen && _rewardType.IsActive && item!.Type != ItemType.STAMP;
        _doneButton.IsActive = Data.IsReceived;
        _remainDay.Value = Data.TimeLeft;
    }

    protected override void OnClick() => UIManager.GetUI<HomeMessageBox>()?.OnClickLetter(Data);

    private void ShowFriend()
    {
        _profileImage.Show(Data.Letter.SenderProfileUrl);
        _profileMessage.Value = Localizator.ToLocalString(Data.Letter.TextKey(), Data.Sender);
        _profileSenderId.Value = From(Data.Sender);
    }

    private void ShowReward(ItemData item)
    {
        var (letter, name) = (Data.Letter, item.Name);
        _rewardImage.Sprite = QuentaResources.Thumbnail(item, letter.ItemCount);
        // A time item or stamp is told by its name alone, as its count would not read as a number
        // of pieces; a coin letter of 500 ends in X500.
        _rewardTitle.Value = item.Type is ItemType.TIMEITEM or ItemType.STAMP ? name : $"{name} X{letter.ItemCount}";
        _rewardMessage.Value = Localizator.ToLocalString(letter.TextKey());
        _rewardSenderId.Value = From(Data.Sender == "" ? Localizator.ToLocalString("#ui_letterbox_sender_system") : Data.Sender);
    }

    private static string From(string name) => $"{Localizator.ToLocalString("#ui_letterbox_sender_info")} {name}";
}
