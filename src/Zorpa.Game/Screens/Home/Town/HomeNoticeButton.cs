/*
 * Plays a sound on each click of its button, which OnInit connects to OnClick.
 */
namespace Zorpa;

/// <summary>Rings when there is news.</summary>
[Bundleable("Home_BtnNotice")]
public sealed class HomeNoticeButton : BaseUI
{
    [Authored] private Button _button = null!;

    public void OnClick() => SoundManager.PlaySfx("ui_click_notice");

    protected override void OnInit() => _button.Clicked += OnClick;
}
