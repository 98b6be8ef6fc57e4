namespace Zorpa.Tests;

/// <summary>Somebody with a level who casts skills, and notes what it is told.</summary>
public sealed class TestCaster : ISkillCaster
{
    public int Level { get; set; } = 1;

    public int Starts { get; private set; }

    public int Pops { get; private set; }

    /// <summary>How often cells were marked for it.</summary>
    public int Selections { get; private set; }

    public BubbleID? Colour { get; set; }

    public void StartSkill() => Starts++;

    public void DoAfterPop(BubblePopInfo info) => Pops++;

    public SkillCasterType GetCasterType() => SkillCasterType.CHARACTER;

    public string GetId() => "wenri_basic";

    public int GetLevel() => Level;

    public BubbleID? GetBubbleHash() => Colour;

    public float GetGaugePoint() => 0;

    public void StartTimePhase(float seconds, SkillPhaseType type) { }

    public void GoNextPhase(params object?[] args) { }

    public void SelectBomb(BaseSkillComponent.BombTypes type) { }

    public Bubble? GetSelectedBomb() => null;

    public void OnSelectCell() => Selections++;
}
