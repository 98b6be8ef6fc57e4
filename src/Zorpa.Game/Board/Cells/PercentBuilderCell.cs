namespace Zorpa;

/// <summary>Draws one of several things to make, and shows beside itself what comes next.</summary>
public partial class PercentBuilderCell : Cell
{
    public override bool IsBuilder() => true;

    public override bool IsAttachable() => false;

    /// <summary>Shows the next draw, unless one is shown.</summary>
    public void PreReserveBubble() { }
}
