namespace Zorpa;

/// <summary>Where the filling of a gauge begins and ends.</summary>
public sealed class GaugeData
{
    [Authored] public float StartPos { get; set; }
    [Authored] public float EndPos { get; set; } = 1;
}
