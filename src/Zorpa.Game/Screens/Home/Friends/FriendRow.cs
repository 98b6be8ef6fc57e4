namespace Zorpa;

/// <summary>What all rows of friends show: who it is, and a button for a churro, which gives way to a tick.</summary>
public sealed class FriendRow : Component
{
    private const string UsualCharacter = "wenri_basic";

    [Authored] private Text _name = null!;
    [Authored] private ProfilePicture _thumbnail = null!;
    [Authored] private Image _characterThumbnail = null!;
    [Authored] private SceneObject _churrosButton = null!;
    [Authored] private SceneObject _doneButton = null!;

    public Social.FriendData? Friend { get; private set; }

    public void Show(Social.FriendData friend, bool isDone)
    {
        Friend = friend;
        _name.Value = friend.Profile.DisplayName;
        _thumbnail.Show(friend.Profile.PictureUrl);
        var character = friend.IsMe ? CharacterManager.InGameCharacterId : friend.Profile.ChId;
        _characterThumbnail.Sprite = QuentaResources.Thumbnail(character == "" ? UsualCharacter : character, 1);
        SetDone(isDone);
    }

    /// <summary>Nobody sends churros to themselves.</summary>
    public void SetDone(bool isDone) =>
        (_churrosButton.IsActive, _doneButton.IsActive) = (!isDone && !Friend!.IsMe, isDone && !Friend!.IsMe);
}
