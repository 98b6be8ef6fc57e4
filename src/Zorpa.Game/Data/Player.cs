namespace Zorpa;

/// <summary>Everything that the signed-in player has and has done.</summary>
[Later("wallet, inventory, characters and friends")]
public sealed class Player
{
    public int LastCompleteSequenceTutorialId { get; set; }
    public List<int> CompletedSuddenlyTutorialIds { get; } = [];
}
