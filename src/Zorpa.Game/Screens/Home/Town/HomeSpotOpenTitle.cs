namespace Zorpa;

/// <summary>Says what to do with a free place.</summary>
[Bundleable("Home_TitleBalloon")]
public sealed class HomeSpotOpenTitle : BaseUI
{
    [Authored] private Animator _hint = null!;
    [Authored] private Text _text = null!;

    protected override void OnShow()
    {
        base.OnShow();
        _text.Value = Localizator.ToLocalString("#ui_deco_msg_longtap");
    }

    /// <summary>The town does nothing else meanwhile. Whoever tries, or lets go too early, is told again.</summary>
    protected override void OnUpdate()
    {
        if (Host.Touches.Released.Count > 0) _hint.Play("Again");
    }
}
