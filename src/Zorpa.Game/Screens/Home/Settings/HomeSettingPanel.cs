namespace Zorpa;

/// <summary>Lies above the settings and belongs to them: no list of screens knows it.</summary>
public abstract class HomeSettingPanel : BaseUI
{
    public override void OnClickClose()
    {
        SoundManager.PlayButtonGlobalDefault();
        CloseUI();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _closeButton?.Clicked += OnClickClose;
    }
}
