namespace Zorpa;

// Its skill is offered when the conditions hold, and cast when the player taps it.
public partial class InGameCharacter
{
    private const float ComboDelay = 0.4f;

    /// <summary>It can be cast in this very moment.</summary>
    public bool IsSkillUseEnable => _isUsable && !Game.Cycle.IsSkillCycle();

    /// <summary>All conditions hold.</summary>
    public bool IsUsable() => CurrentMaterial?.IsActiveUsable(this) == true;

    /// <summary>It could do nothing useful now.</summary>
    public bool IsSkillException() => !IsPreview && CurrentMaterial?.IsException(this) == true;

    /// <summary>Offers the skill when it can be cast.</summary>
    public void CheckSkillGaugeActive()
    {
        if (!IsPreview && Game.IsSkillEnable() && IsUsable()) UIManager.ShowUI<CharacterSkillGauge>()?.AppearGauge();
    }

    public virtual void UseCharacterSkill()
    {
        if (!IsSkillUseEnable && !Game.Shooter.IsChanging) return;
        Game.Tell(ChoiceType.Skill);
        Cast();
    }

    public void UseCharacterSkillOnSkillPreview()
    {
        if (!Game.Cycle.IsSkillCycle()) Cast();
    }

    public virtual void StartSkill()
    {
        CurrentMaterial?.DoStartSkill(this);
        Game.Cycle.StartSkillCycle(this);
    }

    public virtual void DoAfterPop(BubblePopInfo info) => CurrentMaterial?.DoAfterPop(this, info);

    public virtual SkillCasterType GetCasterType() => SkillCasterType.CHARACTER;

    public virtual BubbleID? GetBubbleHash() => GetGroupId() is var group and not "" ? BubbleFactory.GetBubbleId(group.ToFirstUpper()) : null;

    /// <summary>A visitor has conditions instead of a gauge.</summary>
    public virtual float GetGaugePoint() => 0;

    public virtual void SelectBomb(BaseSkillComponent.BombTypes type)
    {
        if (GetBombList(type) is { Count: > 0 } bombs) _selectedBomb = bombs.GetRandomItem();
    }

    public virtual Bubble? GetSelectedBomb() => _selectedBomb;

    /// <summary>The bombs of that kind that can grow.</summary>
    public static List<Bubble> GetBombList(BaseSkillComponent.BombTypes type) => Game.Grid.GetSpecialBombs().FindAll(bomb =>
        bomb.BubbleType.IsUpgradable()
        && (type == BaseSkillComponent.BombTypes.All || bomb.BubbleType == BaseSkillComponent.ToBubbleType(type)));

    public virtual void OnSelectCell() => _characterSkill?.OnSelectCell();

    /// <summary>The player has told where the skill acts.</summary>
    public void OnSelectPosition() => _characterSkill?.OnSelectPosition();

    /// <summary>For a skill that waits for the player: it has all it wanted.</summary>
    public void SendSkillEnd() => _characterSkill?.SendSkillEnd();

    public void OnSkillMotionStart() => CurrentMaterial?.DoStartSkillMotion(this);

    public void OnSkillMotionEnd() => CurrentMaterial?.DoEndSkillMotion(this);

    public void PlayComboAnimation() => Util.DelayedAction(() => _body?.PlayAnimation("In_Skill_Start"), ComboDelay);

    private void Cast()
    {
        if (_body is { SetType: CharacterSetType.InGame }) CurrentMaterial?.StartActiveSkill(this);
    }
}
