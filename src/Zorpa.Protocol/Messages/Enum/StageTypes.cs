namespace PB.Enum;

public static class StageTypes
{
    /// <summary>The name in capitals, as paths and queries want it.</summary>
    public static string ToPath(this PBStageType type) => type.ToString().ToUpperInvariant();

    /// <summary>The type that a text names in any letter case; a main stage when it names none.</summary>
    public static PBStageType Parse(string? text) =>
        System.Enum.TryParse<PBStageType>(text, true, out var type) && System.Enum.IsDefined(type) ? type : PBStageType.Main;
}
