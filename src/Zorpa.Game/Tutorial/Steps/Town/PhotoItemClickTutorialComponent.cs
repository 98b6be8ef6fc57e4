using System.Collections;

namespace Zorpa;

/// <summary>The first photo of the album, in large.</summary>
public sealed class PhotoItemClickTutorialComponent : TemplateClickTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        UIManager.GetUI<HomePhotoAlbumPopup>()?.SelectExistPhoto();
        yield return null;
    }
}
