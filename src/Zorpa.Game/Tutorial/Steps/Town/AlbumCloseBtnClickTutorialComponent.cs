using System.Collections;

namespace Zorpa;

/// <summary>Out of the album.</summary>
public sealed class AlbumCloseBtnClickTutorialComponent : TemplateClickTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        UIManager.GetUI<HomePhotoAlbumPopup>()?.OnClickClose();
        yield return null;
    }
}
