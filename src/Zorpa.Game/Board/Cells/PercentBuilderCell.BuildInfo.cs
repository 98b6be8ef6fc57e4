namespace Zorpa;

public partial class PercentBuilderCell
{
    /// <summary>One of the things that may be made, for draws from its start up to, not including, its end.</summary>
    private sealed record BuildInfo(QuentaStage_Bubble_BuildInfo buildInfo, int StartWeight, int EndWeight);
}
