namespace Zorpa;

/// <summary>Warns that Gavri's bread is lost when a stage is left or begun again.</summary>
[Bundleable("Ingame_P_GavriOvenRestart")]
public partial class InGameGavriOvenRestart : BaseEndPopup
{
    [Authored] private Text _mainTxt = null!;

    private Action? _okCallback;

    /// <param name="okCallback">Begins the stage again. The way to the town needs none.</param>
    public void ShowPopup(bool isTown, Action? okCallback)
    {
        _okCallback = okCallback;
        (_okButton!.Object.IsActive, _townBtn.Object.IsActive) = (!isTown, isTown);
        _mainTxt.Value = Localizator.ToLocalString(isTown ? "#ui_event_wenri_town" : "#ui_event_wenri_restart");
    }

    /// <summary>Again from the beginning.</summary>
    public override void OnClickOk()
    {
        UIManager.Close(this);
        _okCallback?.Invoke();
    }
}
