/*
 * Writes the inherited count into a label, once one is set.
 */
namespace Zorpa;

/// <summary>The count that the player sees.</summary>
public sealed class UiBallCount : BaseBallCount
{
    private Text? _ballCountText;

    public override void UpdateCount() => _ballCountText?.Value = Count.ToStaticString();

    public override void SetTextComponent(Text? label)
    {
        _ballCountText = label;
        // Without this, a new label would lack the count until the next update.
        UpdateCount();
    }
}
