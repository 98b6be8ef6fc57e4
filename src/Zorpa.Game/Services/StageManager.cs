using PB.Enum;

namespace Zorpa;

/// <summary>Knows which stage is played, or comes next.</summary>
[Later("everything between choosing a stage and its result")]
public static class StageManager
{
    public static PBStageType GetStageType() => PBStageType.Main;

    /// <summary>1 for the first continue of a stage.</summary>
    public static int GetContinueCount() => 1;
}
