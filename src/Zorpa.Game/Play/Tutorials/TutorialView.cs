using System.Numerics;

namespace Zorpa;

/// <summary>What every lesson is shown with: darkness, arrows and words.</summary>
[Later("tutorials")]
public class TutorialView : Component
{
    public void ShowUIArrow(Vector3 position) { }

    public void HideArrow() { }

    public void HideSpeech() { }

    public void HideDimmed() { }
}
