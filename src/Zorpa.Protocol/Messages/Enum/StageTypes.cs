namespace PB.Enum;

public static class StageTypes
{
    private const int LastTutorial = 1;

    /// <summary>The first main stages teach the game: whoever leaves one simply begins it again.</summary>
    public static bool IsTutorial(this PBStageType type, int stageNo) => type == PBStageType.Main && stageNo <= LastTutorial;

    /// <summary>The name in capitals, as paths and queries want it.</summary>
    public static string ToPath(this PBStageType type) => type.ToString().ToUpperInvariant();

    /// <summary>The type that a text names in any letter case; a main stage when it names none.</summary>
    public static PBStageType Parse(string? text) =>
        System.Enum.TryParse<PBStageType>(text, true, out var type) && System.Enum.IsDefined(type) ? type : PBStageType.Main;
}
