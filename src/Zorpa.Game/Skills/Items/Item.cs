using System.Collections;

namespace Zorpa;

/// <summary>
/// A thing that helps in a stage, through a skill of its own: the player uses it from the bar below the board, or it acts by
/// itself when the stage starts.
/// </summary>
public class Item : Component, ISkillCaster, IComparable<Item>
{
    private float _skillGauge;

    /// <summary>The player has decided what it is for, and it begins to act.</summary>
    public event Action? Chosen;

    [Authored] public InGameItemType InGameItemType { get; set; }

    /// <summary>It does its work, which nothing may interrupt.</summary>
    public virtual bool IsActing => false;

    protected SkillMaterial Material { get; private set; } = null!;

    protected string ItemId { get; private set; } = "";

    private int Worth => Material.Actions.OfType<InsertBubble>().FirstOrDefault()?.Worth ?? 0;

    /// <summary>What acts by itself isn't seen.</summary>
    public void OnInit(string itemId)
    {
        Material = Object.Find<SkillMaterial>(withInactive: true) ?? throw new InvalidOperationException(
            $"The item {Object.Name} has no skill; it needs a SkillMaterial in content/templates/gameitem.");
        ItemId = itemId;
        Object.IsActive = GetSkillType() == SkillInvokeType.ACTIVE;
    }

    public virtual void StartSkill() => Game.IngameItem.UseItem(this);

    public virtual void DoAfterPop(BubblePopInfo info) => Material.DoAfterPop(this, info);

    public virtual SkillCasterType GetCasterType() => SkillCasterType.ITEM;

    public virtual string GetId() => ItemId;

    public virtual int GetLevel() => 0;

    public virtual BubbleID? GetBubbleHash() => null;

    public virtual float GetGaugePoint() => _skillGauge;

    public virtual void StartTimePhase(float seconds, SkillPhaseType type) { }

    public virtual void GoNextPhase(params object?[] args) { }

    public virtual void SelectBomb(BaseSkillComponent.BombTypes type) { }

    public virtual Bubble? GetSelectedBomb() => null;

    public virtual void OnSelectCell() { }

    /// <summary>What brings the most valuable bubble comes first.</summary>
    public virtual int CompareTo(Item? other) => other.Exists() ? other.Worth.CompareTo(Worth) : 0;

    /// <summary>The player wants to use it. One is taken away as soon as it acts.</summary>
    public virtual IEnumerator UseItem()
    {
        if (!IsUsable() || !IsHeld()) yield break;
        TellChosen();
        CountUse();
        StartSkill();
    }

    public virtual void OnGameStart() => Material.DoGameStart(this);

    public virtual void OnUseSkill() => Material.DoUseSkill(this);

    public virtual void OnGameLose() { }

    public virtual void OnGameWin() { }

    public virtual void OnGamePause() { }

    public virtual void OnGameContinueOpen() { }

    public bool IsStartPassiveUsable() => Material.IsStartPassiveUsable(this);

    public SkillInvokeType GetSkillType() => Material.SkillType;

    public void AddGaugePoint(float value) => SetGaugePoint(_skillGauge + value);

    public void SetGaugePoint(float value) => _skillGauge = Math.Min(value, 1);

    public void ClearGaugePoint() => _skillGauge = 0;

    protected void TellChosen() => Chosen?.Invoke();

    protected bool IsHeld() => AppDirector.Player!.Inventory.GetItem(ItemId) > 0;

    /// <summary>The server hears of it with the end of the stage, and also if the stage never ends.</summary>
    protected void CountUse()
    {
        CountStorage.AddUseItemCount(ItemId, 1);
        StageManager.SaveEndRequest();
    }

    protected bool IsUsable() => !Game.Cycle.IsSkillCycle() && Game.IngameItem.IsUsable && Material.IsActiveUsable(this);
}
