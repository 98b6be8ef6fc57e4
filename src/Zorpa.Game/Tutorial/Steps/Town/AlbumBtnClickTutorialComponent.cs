using System.Collections;

namespace Zorpa;

/// <summary>To the album.</summary>
public sealed class AlbumBtnClickTutorialComponent : TemplateClickTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        UIManager.ShowUI<HomePhotoAlbumPopup>();
        yield return null;
    }
}
