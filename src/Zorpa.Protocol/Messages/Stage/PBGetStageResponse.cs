using Zorpa;

namespace PB.Stage;

public sealed partial class PBGetStageResponse : SavingMessage
{
    /// <summary>The map, which is the copy's when the server sent none; null when neither has one.</summary>
    public string? MapOr(PBGetStageResponse? copy) =>
        MapRawData is not "" ? MapRawData : copy is { MapRawData: not "" } ? copy.MapRawData : null;
}
