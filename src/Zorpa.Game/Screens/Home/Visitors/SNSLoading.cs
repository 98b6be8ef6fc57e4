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
    private const float TEXT_ALL_TIME = 0.4f;

    /// <summary>What the tape is longer than its words.</summary>
    private const float TitleMargin = 10;

    [Authored] private SceneObject _tapToContinueObj = null!;
    [Authored] private Button _touchArea = null!;
    [Authored] private Image _photoImage = null!;
    [Authored] private Text _titleText = null!;
    [Authored] private Area _titleTextBg = null!;
    [Authored] private Text _descText = null!;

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
        _isEndAnim = true;
        _tapToContinueObj.IsActive = false;
        SoundManager.PlaySfx("photo_collect");
        PlayAnimation(ANIM_END);
        DelayedAction(() =>
        {
            if (UIManager.IsActivated<HomeBtnMenu>()) UIManager.GetUI<HomeBtnMenu>()!.FXNewAlbum();
            _animator!.IsEnabled = false;
            UIManager.Close(this);
        }, ANIM_END_TIME);
    }

    /// <summary>The back key does what a touch would do.</summary>
    public override void OnClickClose()
    {
        if (_touchArea.Object.IsActive) OnClickTab();
    }

    protected override void OnInit() => _touchArea.Clicked += OnClickTab;

    protected override void OnShow()
    {
        _titleText.Value = _descText.Value = "";
        _titleTextBg.Resize(_titleTextBg.Size with { X = 0 });
        // Even a tape without length has its ends.
        _titleTextBg.Object.IsActive = false;
        SetTouchable(false);
    }

    private void SetTouchable(bool isTouchable) => _tapToContinueObj.IsActive = _touchArea.Object.IsActive = isTouchable;

    private IEnumerator Reveal(string photoId, int? grade)
    {
        _animator!.IsEnabled = true;
        switch (grade)
        {
            case PhotoListData.NORMAL_GRADE: yield return Open("photo_open_nomal", ANIM_NORMAL, APPEAR_DEFAULT_ANIM_TIME); break;
            case PhotoListData.RARE_GRADE: yield return Open("photo_open_rare", ANIM_RARE, APPEAR_RARE_ANIM_TIME); break;
            case PhotoListData.SUPER_RARE_GRADE: yield return Open("photo_open_rare", ANIM_SUPER_RARE, APPEAR_SUPERARE_ANIM_TIME); break;
        }
        yield return Util.WaitForSeconds(TEXT_WAIT_TIME);
        _typing = Run(Type(photoId));
        yield return Util.WaitForSeconds(TAP_WAIT_TIME);
        SetTouchable(true);
    }

    private Wait Open(string sound, string animation, float time)
    {
        SoundManager.PlaySfx(sound);
        PlayAnimation(animation);
        return Util.WaitForSeconds(time);
    }

    /// <summary>However much there is to say, it takes the same time, so several letters can come in one step.</summary>
    private IEnumerator Type(string photoId)
    {
        _titleText.Value = Localizator.ToLocalString($"#{photoId}_title");
        _titleTextBg.Resize(_titleTextBg.Size with { X = _titleText.PreferredWidth + _titleText.Transform.LocalPosition.X + TitleMargin });
        _titleTextBg.Object.IsActive = true;
        SoundManager.PlaySfx("photo_typing_01");

        var words = Localizator.ToLocalString($"#{photoId}_desc");
        var typed = 0;
        for (var time = Host.Clock.Delta; typed < words.Length; time += Host.Clock.Delta)
        {
            yield return null;
            typed = (int)Math.Min(words.Length, time / TEXT_ALL_TIME * words.Length);
            _descText.Value = words[..typed];
            SoundManager.PlaySfx("photo_typing_02");
        }
    }
}
