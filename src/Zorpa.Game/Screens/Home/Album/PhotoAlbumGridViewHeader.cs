/*
 * Shows one photo set as a header of the album list and hands out its reward. UpdateItem works
 * everything out from Data and the player's list of received sets; a touch on the header has the
 * album fold the set, which leads back to UpdateItem. The reward button goes through RewardChecker
 * to ReceiveReward, which marks the set before it asks the server and takes the mark back on
 * refusal, while OnReceived adds the items. That path carries the set it began with, because Data
 * may have changed by the time an answer comes.
 */
using PB.Photo;
using static Zorpa.DialogueHash;

namespace Zorpa;

/// <summary>Names a set of photos, and has a present for whoever has all of them. A touch folds the set.</summary>
public sealed class PhotoAlbumGridViewHeader : ScrollListItem<PhotoAlbumSectionData>
{
    private const float NewEffectTime = 3;

    [Authored] private SceneObject _collapsedView = null!;
    [Authored] private SceneObject _expandedView = null!;
    [Authored] private Area _expandedBackground = null!;
    [Authored] private Image _photoSetImage = null!;
    [Authored] private Text _setName = null!;
    [Authored] private Text _photoCount = null!;
    [Authored] private Image _rewardImage = null!;
    [Authored] private Text _rewardCount = null!;
    [Authored] private Image _receivedRewardImage = null!;
    [Authored] private Text _receivedRewardCount = null!;
    [Authored] private Animator _btnAnimator = null!;

    /// <summary>There only while the present can be taken: any other touch means the set.</summary>
    [Authored] private Button _receive = null!;

    [Authored] private SceneObject _newEffectObj = null!;

    private Routine? _newEffect;

    /// <summary>
    /// The cast ties this header to that one kind of list; in another it would throw.
    /// </summary>
    private PhotoAlbumScrollView Album => (PhotoAlbumScrollView)List;

    public override void UpdateItem()
    {
        var set = Data.SetData;
        _photoSetImage.Sprite = QuentaResources.PhotoSetThumbnail(set.ResourceId);
        _setName.Value = Localizator.ToLocalString(set.NameKey);
        _photoCount.Value = $"<color=#e87231>{Data.EarnedPhotoCount}</color><color=#8b8b8b>/{Data.AllPhotoCount}</color>";
        // Measured by all photos of the set, owned or not, since empty places take up room too.
        _expandedBackground.Resize(_expandedBackground.Size with { Y = Album.OpenedSizeOf(Data) });
        (_expandedView.IsActive, _collapsedView.IsActive) = (Data.IsSectionExpanded, !Data.IsSectionExpanded);
        ThumbnailHelper.UpdateItemSprite(_rewardImage, _rewardCount, set.RewardId, set.RewardCount);
        ThumbnailHelper.UpdateItemSprite(_receivedRewardImage, _receivedRewardCount, set.RewardId, set.RewardCount);
        var isReceived = AppDirector.Player!.RewardPhotoSetList.Contains(set.No);
        var isReady = !isReceived && Data.EarnedPhotoCount == Data.AllPhotoCount;
        // With 7 of 8 photos this is "Default", with 8 of 8 "Reward", and once the number of the
        // set is in the player's list "CompleteDefault".
        _btnAnimator.Play(isReceived ? "CompleteDefault" : isReady ? "Reward" : "Default");
        _receive.Object.IsActive = isReady;
        // A running effect may belong to the set shown before. PlayNewEffect therefore has to come
        // after this method, or it is put out at once.
        _newEffectObj.IsActive = false;
    }

    public void OnReceiveClick()
    {
        var set = Data.SetData;
        SoundManager.PlayButtonGlobalDefault();
        RewardChecker.CheckTimeItemRewardOnReceive(set.RewardId, set.RewardCount, () => ReceiveReward(set));
    }

    public void PlayNewEffect()
    {
        // An older delay would put out the new effect too early: started at 0 and again at 2, it
        // would end at 3 instead of 5.
        _newEffect?.Stop();
        _newEffectObj.IsActive = true;
        _newEffect = Run(Util.Delay(() => _newEffectObj.IsActive = false, NewEffectTime));
    }

    protected override void OnClick() => Album.ExpandSection(SectionId, !Data.IsSectionExpanded);

    protected override void OnCreated()
    {
        base.OnCreated();
        _receive.Clicked += OnReceiveClick;
    }

    /// <summary>It counts as received from here on, so that nobody asks twice. When the server answers, this may show another set.</summary>
    private void ReceiveReward(PhotoSetData set)
    {
        var player = AppDirector.Player!;
        // A second touch before the server has answered ends here, because the first one has
        // already added the number.
        if (player.RewardPhotoSetList.Contains(set.No)) return;
        player.RewardPhotoSetList.Add(set.No);
        Server.Request<PBPhotoSetReward>(ServerAPI.GET_PHOTO_SET_REWARD, _ => OnReceived(player, set), _ =>
        {
            // The mark goes even when the header no longer exists, so that the reward can be asked
            // for again; only the redrawing needs the header.
            player.RewardPhotoSetList.Remove(set.No);
            if (this.Exists()) UpdateItem();
        }, $"setNo={set.No}");
    }

    private void OnReceived(Player player, PhotoSetData set)
    {
        // Tickets come by letter.
        if (MasterData.GetItem(set.RewardId)?.Type != ItemType.GACHATICKET) player.AddItems(set.RewardId, set.RewardCount);
        if (!RewardChecker.IsTimeItem(set.RewardId))
            Dialogue.Show<BaseDialogue>(Dialogue.Table(
                DIALOGUE_TABLE_KEY_DESCRIPTION, "#album_collection_complete", DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON, false));
        HomeMessageBox.Refresh();
        // Items, dialogue and letters concern the player and are dealt with in any case. Only what
        // follows needs this header, and only while it still shows the same set.
        if (!this.Exists() || Data.SetData != set) return;
        _btnAnimator.Play("Complete");
        _receive.Object.IsActive = false;
    }
}
