using Zorpa;

namespace PB.Stage;

public sealed partial class PBGetStageRequest : Message
{
    /// <summary>Asks for a map unless the copy on the device is up to date.</summary>
    public static PBGetStageRequest For(PBGetStageResponse? copy) => new() { Hash = copy is { Hash: not "" } ? copy.Hash : " " };
}
