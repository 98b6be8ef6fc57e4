using System.Collections;

namespace Zorpa;

/// <summary>Lets something else end before the lesson begins.</summary>
public abstract class WaitingTutorialComponent : TutorialComponent
{
    protected static IEnumerator WhileShown<T>() where T : BaseUI
    {
        while (UIManager.IsActivated<T>()) yield return null;
    }

    /// <summary>A photo is on its way into the album.</summary>
    protected static IEnumerator AfterPhoto(float pause)
    {
        var photo = Util.FindObjectOfClassType<SNSLoading>().FirstOrDefault();
        while (photo is { Object.IsActive: true }) yield return null;
        yield return Util.WaitForSeconds(pause);
    }
}
