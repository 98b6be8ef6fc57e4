namespace Zorpa;

/// <summary>Warns that Gavri's bread is lost when a stage is left.</summary>
[Bundleable("Ingame_P_GavriOvenRestart")]
[Later("the warning")]
public class InGameGavriOvenRestart : BaseUI
{
    public void ShowPopup(bool isTown, Action? okCallback) { }
}
