/*
 * Presents a new photo in two stages. SetPhotoId starts Reveal, which plays the opening for the
 * photo's grade, then shows the title, types the description and at last allows a touch.
 * OnClickTab then plays the end, sends the photo towards the album button and closes the screen
 * after a delay. OnShow puts texts and touch area back to their beginnings, and _isEndAnim keeps
 * the second stage from running twice.
 */
using System.Collections;

namespace Zorpa;

/// <summary>A new photo comes out of the camera. A touch puts it into the album.</summary>
[Bundleable("SNSLoading")]
public sealed partial class SNSLoading : BaseUI
{
    private const string ANIM_NORMAL = "Normal", ANIM_RARE = "Rare", ANIM_SUPER_RARE = "SuperRare", ANIM_END = "End";
    private const float APPEAR_DEFAULT_ANIM_TIME = 3.3f, APPEAR_RARE_ANIM_TIME = 4.2f, APPEAR_SUPERARE_ANIM_TIME = 4.2f;
    private const float ANIM_END_TIME = 0.7f;
    private const float TEXT_WAIT_TIME = 0.2f;
    private const float TAP_WAIT_TIME = 0.3f;

    [Authored] private SceneObject _tapToContinueObj = null!;
    [Authored] private Button _touchArea = null!;

    /// <summary>What the photo flies with.</summary>
    [Authored] private BezierRectEffectMover _flight = null!;

    [Authored] private Image _photoImage = null!;
    [Authored] private Text _titleText = null!;
    [Authored] private Area _titleTextBg = null!;
    [Authored] private Text _descText = null!;

    /// <summary>
    /// Both routines are kept so that SetPhotoId can stop them before another photo begins;
    /// otherwise two would write to the same texts.
    /// </summary>
    private Routine? _reveal;
    private Routine? _typing;

    /// <summary>It is on its way into the album.</summary>
    private bool _isEndAnim;

    public void SetPhotoId(string photoId)
    {
        _isEndAnim = false;
        _photoImage.Sprite = QuentaResources.PhotoThumbnail(photoId);
        _reveal?.Stop();
        _typing?.Stop();
        _reveal = Run(Reveal(photoId, MasterData.GetPhotoList(photoId)?.Grade));
    }

    public void OnClickTab()
    {
        if (_isEndAnim) return;
        // The touch area stays active during the 0.7 seconds of the end, so a second touch would
        // start it again without this flag. SetPhotoId clears it.
        _isEndAnim = true;
        _tapToContinueObj.IsActive = false;
        SoundManager.PlaySfx("photo_collect");
        PlayAnimation(ANIM_END);
        FlyToAlbum();
        DelayedAction(() =>
        {
            // The menu may have gone during the delay, so it is asked for again before its effect
            // plays.
            if (UIManager.IsActivated<HomeBtnMenu>()) UIManager.GetUI<HomeBtnMenu>()!.FXNewAlbum();
            // Reveal switches the animator on again for the next photo.
            _animator!.IsEnabled = false;
            UIManager.Close(this);
        }, ANIM_END_TIME);
    }

    /// <summary>The back key does what a touch would do.</summary>
    public override void OnClickClose()
    {
        // The touch area is inactive until Reveal has finished its waits, so the back key does
        // nothing before then.
        if (_touchArea.Object.IsActive) OnClickTab();
    }

    protected override void OnInit() => _touchArea.Clicked += OnClickTab;

    protected override void OnShow()
    {
        _titleText.Value = _descText.Value = "";
        _titleTextBg.Resize(_titleTextBg.Size with { X = 0 });
        // Even a tape without length has its ends.
        _titleTextBg.Object.IsActive = false;
        _flight.Object.IsActive = true;
        SetTouchable(false);
    }

    private void FlyToAlbum()
    {
        // Without the menu there is no target. The photo then doesn't fly, but OnClickTab still
        // closes the screen.
        if (UIManager.GetUI<HomeBtnMenu>() is not { } menu) return;
        _flight.OriginPosition = _flight.Transform.Position;
        // Only X and Y come from the button. Z stays that of the photo, so the flight keeps its
        // depth.
        _flight.Move(menu.AlbumButton with { Z = _flight.OriginPosition.Z });
    }

    private void SetTouchable(bool isTouchable) => _tapToContinueObj.IsActive = _touchArea.Object.IsActive = isTouchable;

    /// <summary>
    /// For a normal photo a touch is possible after 3.3 + 0.2 + 0.3 = 3.8 seconds, for the two
    /// rarer grades after 4.7.
    /// </summary>
    private IEnumerator Reveal(string photoId, int? grade)
    {
        _animator!.IsEnabled = true;
        // A photo without a known grade matches no case: it has no opening and goes straight on to
        // the wait before the title.
        switch (grade)
        {
            case PhotoListData.NORMAL_GRADE: yield return Open("photo_open_nomal", ANIM_NORMAL, APPEAR_DEFAULT_ANIM_TIME); break;
            case PhotoListData.RARE_GRADE: yield return Open("photo_open_rare", ANIM_RARE, APPEAR_RARE_ANIM_TIME); break;
            case PhotoListData.SUPER_RARE_GRADE:
                yield return Open("photo_open_rare", ANIM_SUPER_RARE, APPEAR_SUPERARE_ANIM_TIME);
                break;
        }
        yield return Util.WaitForSeconds(TEXT_WAIT_TIME);
        PhotoCaption.ShowTitle(_titleText, _titleTextBg, photoId);
        _titleTextBg.Object.IsActive = true;
        // Typing runs beside this routine, so a touch is allowed after TAP_WAIT_TIME even if the
        // words aren't complete.
        _typing = Run(PhotoCaption.Type(_descText, photoId));
        yield return Util.WaitForSeconds(TAP_WAIT_TIME);
        SetTouchable(true);
    }

    private Wait Open(string sound, string animation, float time)
    {
        SoundManager.PlaySfx(sound);
        PlayAnimation(animation);
        return Util.WaitForSeconds(time);
    }
}
