namespace Zorpa;

/// <summary>Tells what has come for the player.</summary>
[Bundleable("home_keyenough")]
public sealed class HomeKeyPopup : BaseUI
{
    /// <summary>Back to the screens of before, and the town hears fingers again.</summary>
    public override void OnClickClose()
    {
        MyTownActor.AllActorsEnabled = true;
        UIManager.Close(this);
        UIManager.PopState();
        SoundManager.PlayButtonCancelDefault();
    }
}
