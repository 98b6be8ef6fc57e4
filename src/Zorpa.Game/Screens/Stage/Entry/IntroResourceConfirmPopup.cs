using System.Globalization;

namespace Zorpa;

/// <summary>Asks a new player whether something may be downloaded, and begins the first stage with it.</summary>
[Bundleable("Intro_P_ResourceConfirm")]
public sealed class IntroResourceConfirmPopup : BaseUI
{
    [Authored] private Text _size = null!;

    /// <param name="megabytes">Shown as it is.</param>
    public void SetDownloadSize(double megabytes) => _size.Value = megabytes.ToString(CultureInfo.InvariantCulture);

    public override void OnClickOk()
    {
        base.OnClickOk();
        HomeEntryPopup.Begin(1, HomeButtons.TellFailure);
    }

    /// <summary>Without it there is nothing to play.</summary>
    public override void OnClickClose() =>
        Dialogue.Show<BaseDialogue>(Dialogue.Caution("#ui_loading_msg_noresource"), Util.Quit);
}
