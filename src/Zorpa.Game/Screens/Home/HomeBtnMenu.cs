/*
 * Keeps the marks and badges of the town's menu up to date. OnInit connects the buttons and
 * listens to EventManager and LetterMark, whose events renew badges and letter mark while the menu
 * lives; OnShow reads every mark anew. The album mark has no event here: other code switches it
 * through ShowAlbumNewMark, HideAlbumNewMark or FXNewAlbum.
 */
using System.Numerics;
using Zorpa.Sdk;

namespace Zorpa;

/// <summary>The menu below the town. Buttons share its room, and some tell that there is something new.</summary>
[Bundleable("home_btnmenu")]
public sealed partial class HomeBtnMenu : BaseUI
{
    [Authored] private SceneObject _messageBoxNewMark = null!;
    [Authored] private SceneObject _characterNewMark = null!;
    [Authored] private SceneObject _noticeNewMark = null!;
    [Authored] private SceneObject _photoNewMark = null!;
    [Authored] private SceneObject _inviteEventBadge = null!;
    [Authored] private SceneObject _gachaEventBadge = null!;

    /// <summary>It leads back to where the player is at home.</summary>
    [Authored] private Button _goBackCurrentHomeActorUI = null!;

    public Vector3 AlbumButton => _album.Transform.Position;

    public void InvalidateCharacterNewMark() => _characterNewMark.IsActive = CharacterManager.GetNewCharacterCount() > 0;

    public void InvalidateNoticeNewMark() => _noticeNewMark.IsActive = EventManager.IsNoticeNew;

    public void ShowAlbumNewMark() => _photoNewMark.IsActive = true;

    public void HideAlbumNewMark() => _photoNewMark.IsActive = false;

    /// <summary>A new photo has reached the album.</summary>
    public void FXNewAlbum()
    {
        ShowAlbumNewMark();
        var effect = EffectFactory.Instance.InstantiateEffect(EffectIdentifier.FX_SNS_LOADING);
        // The parent comes first, because attaching with keepWorld false after placing could move
        // the effect away from the button.
        effect.Object.SetParent(Object, keepWorld: false);
        effect.Transform.Position = AlbumButton;
        effect.SimulateNCollect(0);
    }

    public void ShowGoBackCurrentZoneActor() => _goBackCurrentHomeActorUI.Object.IsActive = true;

    public void HideGoBackCurrentZoneActor() => _goBackCurrentHomeActorUI.Object.IsActive = false;

    public void RenewEventBadge()
    {
        // Players signed in with Facebook don't see the invitation badge, even while the event
        // runs.
        _inviteEventBadge.IsActive = EventManager.IsInviteEventIng && OstrelManager.SocialType != AuthProvider.AuthProviderFACEBOOK;
        _gachaEventBadge.IsActive = EventManager.IsGachaEventIng;
        InvalidateNoticeNewMark();
    }

    protected override void OnInit()
    {
        InitButtons();
        EventManager.BadgesChanged += RenewEventBadge;
        LetterMark.Told += InvalidateLetterMark;
    }

    protected override void OnDestroyed()
    {
        // Both events are static and would keep a destroyed menu alive and call into it, so each
        // subscription in OnInit needs its counterpart here.
        EventManager.BadgesChanged -= RenewEventBadge;
        LetterMark.Told -= InvalidateLetterMark;
    }

    protected override void OnShow()
    {
        InvalidateCharacterNewMark();
        InvalidateLetterMark();
        RenewEventBadge();
        // Replaces whatever ShowAlbumNewMark or HideAlbumNewMark left: from here the stored count
        // of new photos decides.
        _photoNewMark.IsActive = ListStorage.GetNewPhotoCount() > 0;
        // The way back starts hidden at each showing, so ShowGoBackCurrentZoneActor has to be
        // called after it.
        HideGoBackCurrentZoneActor();
    }

    private void InvalidateLetterMark() => _messageBoxNewMark.IsActive = LetterMark.IsLit;
}
