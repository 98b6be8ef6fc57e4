namespace Zorpa;

/// <summary>Says what to do with a free place.</summary>
[Bundleable("Home_TitleBalloon")]
public sealed class HomeSpotOpenTitle : BaseUI
{
    [Authored] private Text _text = null!;

    protected override void OnShow()
    {
        base.OnShow();
        _text.Value = Localizator.ToLocalString("#ui_deco_msg_longtap");
    }
}
