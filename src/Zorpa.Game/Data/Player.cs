using PB.Content;

namespace Zorpa;

/// <summary>Everything that the signed-in player has and has done. Each home reply brings a new one.</summary>
public sealed partial class Player
{
    private int _nextMainStageNo = 1;

    public Wallet Wallet { get; } = new();
    public Inventory Inventory { get; } = new();
    public Social Social { get; } = new();
    public RuntimeData RuntimeData { get; } = new();

    /// <summary>The key of a text that the server wants this player to read.</summary>
    public string? WarningMessage { get; set; }

    /// <summary>The highest main stage that was ever reached.</summary>
    public int MaxStageNo { get; set; }

    /// <summary>0 until the next stage is known.</summary>
    public int CurrentEpisodeNo { get; private set; }

    public int NextMainStageNo
    {
        get => _nextMainStageNo;
        set
        {
            _nextMainStageNo = value;
            CurrentEpisodeNo = PBStageMaster.EpisodeOf(value);
        }
    }

    public List<Character> CharactersInInventory { get; } = [];

    /// <summary>The character taken into stages.</summary>
    public string InGameCharacterId { get; set; } = "";

    /// <summary>Photo sets whose reward was taken.</summary>
    public List<int> RewardPhotoSetList { get; } = [];

    public int LastCompleteSequenceTutorialId { get; set; }
    public List<int> CompletedSuddenlyTutorialIds { get; } = [];
}
