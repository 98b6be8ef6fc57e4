/*
 * Waits in turn for a photo, the town, HomeCharacterAppear, the home tutorial and the album; one
 * that starts again after its turn isn't waited for.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Until nothing else wants the player's attention.</summary>
public sealed class WaitingForSuddenlyTutorialComponent : WaitingTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        yield return AfterPhoto(pause: 1);
        while (Home.IsBusy) yield return null;
        yield return WhileShown<HomeCharacterAppear>();
        while (HomeTutorialManager.IsBusy) yield return null;
        yield return WhileShown<HomePhotoAlbumPopup>();
    }
}
