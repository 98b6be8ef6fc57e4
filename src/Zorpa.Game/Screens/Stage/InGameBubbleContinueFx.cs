namespace Zorpa;

/// <summary>Bubbles that fly in when a stage goes on.</summary>
[Bundleable("Ingame_ItemBubble")]
[Later("the effect")]
public class InGameBubbleContinueFx : BaseUI
{
    public void PlayContinueEffect(int count) { }
}
