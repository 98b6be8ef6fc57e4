namespace Zorpa;

/// <summary>
/// The first time that the way to the stages is the only one, somebody tells what it is for. The town is shut meanwhile, so this
/// stays where it is until a stage begins: who closes the popup presses it again.
/// </summary>
[Bundleable("Home_Intro_StageBtn")]
public sealed class HomeIntroBtnStage : BaseUI
{
    [Authored] private Button _normalStageButton = null!;
    [Authored] private Text _normalStageNumberTxt = null!;

    public void OnClickEntryButton()
    {
        if (UIManager.CheckHomeButton() || UIManager.IsActivated<HomeEntryPopup>()) return;
        UIManager.HomeButtonClicked();
        SoundManager.PlaySfx("ui_click_stage");
        WayToStage.Take();
    }

    protected override void OnInit() => _normalStageButton.Clicked += OnClickEntryButton;

    protected override void OnShow() => _normalStageNumberTxt.Value = StageManager.GetNextMainStageNo().ToStaticString();
}
