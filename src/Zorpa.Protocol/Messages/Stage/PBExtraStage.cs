using Zorpa;

namespace PB.Stage;

public sealed partial class PBExtraStage : Message
{
    /// <summary>Whether the player comes close enough to the stage's top record to be sent there.</summary>
    public bool IsRecommended() => UserRecord - TopRecord <= 5;
}
