namespace Zorpa;

/// <summary>One goal of a stage.</summary>
[Later("counting, and the place where trails fly to")]
public interface IClearChecker
{
    string ClearType { get; }
    int Goal { get; set; }
    int Current { get; }
}
