namespace Zorpa;

/// <summary>Bubbles that fly in when a stage goes on.</summary>
[Bundleable("Ingame_ItemBubble")]
public partial class InGameBubbleContinueFx : BaseContinueFx
{
    protected override string Sound => "item_bubblecount";
}
