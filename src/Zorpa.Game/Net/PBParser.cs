using System.Text.Json;

namespace Zorpa;

/// <summary>Reads what messages carry as text.</summary>
public static class PBParser
{
    /// <summary>The map of a stage from its JSON text.</summary>
    public static QuentaStage ToQuentaStage(string rawData) =>
        ObjectMapper.Read<QuentaStage>(rawData) ?? throw new JsonException("The stage's map is null; it must be an object.");
}
