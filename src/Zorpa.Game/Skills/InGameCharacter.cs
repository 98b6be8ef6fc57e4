namespace Zorpa;

/// <summary>The visitor who plays the stage, with its skill.</summary>
[Later("its skill and its gestures")]
public class InGameCharacter : BaseActor, ISkillCaster
{
    private CharacterBody? _body;

    /// <summary>Seen from the start; others come in when the game begins.</summary>
    [Authored] public bool StartInsideView { get; set; }

    /// <summary>Whether the skill was used in this stage.</summary>
    public bool IsUsed => false;

    public CharacterBody GetBody() => _body!;

    public string GetId() => _body.Exists() ? _body.CharacterId : "";

    /// <summary>Names its sounds: "wenri" of "wenri_basic".</summary>
    public string GetGroupId() => _body?.CharacterData?.GroupId ?? "";

    public void OnInit()
    {
        _body = Object.Need<CharacterBody>();
        if (StartInsideView) _body.PlayAnimation("In_Start");
        else Object.IsActive = false;
    }

    public virtual SkillCasterType GetCasterType() => SkillCasterType.CHARACTER;

    public virtual void DoAfterPop(BubblePopInfo info) { }

    /// <summary>Whether the skill can be used now.</summary>
    public bool IsUsable() => false;

    public int GetLevel() => 1;

    public BubbleID? GetBubbleHash() => null;

    public float GetGaugePoint() => 0;

    public void StartTimePhase(float seconds, SkillPhaseType type) { }

    public void GoNextPhase(params object?[] args) { }

    public void SelectBomb(BaseSkillComponent.BombTypes type) { }

    public Bubble? GetSelectedBomb() => null;

    public void OnSelectCell() { }

    public virtual void StartSkill() => Game.Cycle.StartSkillCycle(this);

    public virtual void UseCharacterSkill() { }

    /// <summary>Offers the skill when it can be cast.</summary>
    public void CheckSkillGaugeActive() { }

    public SkillPhaseType GetCurrentPhaseType() => SkillPhaseType.None;

    public void OnShowContinuePopup() { }

    public void OnCloseContinuePopup() { }
}
