namespace Zorpa;

/// <summary>Shows the balls that a continue brings.</summary>
[Later("the effect")]
public class InGameBubbleContinueFx : BaseUI
{
    public void PlayContinueEffect(int count) { }
}
