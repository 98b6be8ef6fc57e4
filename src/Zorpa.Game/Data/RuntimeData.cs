namespace Zorpa;

/// <summary>What the town has shown of won stages. It lasts as long as its player.</summary>
public sealed class RuntimeData
{
    /// <summary>The last stage whose film each spot has played.</summary>
    private readonly Dictionary<string, int> _shownStages = [];

    public bool HasShown(string spotId, int stageNo) => _shownStages.GetValueOrDefault(spotId) == stageNo;

    /// <summary>On any spot.</summary>
    public bool HasShown(int stageNo) => _shownStages.ContainsValue(stageNo);

    public void SetShown(string spotId, int stageNo) => _shownStages[spotId] = stageNo;
}
