namespace Zorpa;

/// <summary>Shows a goal of the stage and how far it has come.</summary>
[Later("the display")]
public class BaseClearChecker : BaseIngameUI, IClearChecker
{
    public override IngameUI UIType => IngameUI.Score;
    public virtual SceneObject Point => Object;
    public virtual string ClearType => "";
    public virtual int Goal { get; set; }
    public virtual int Current { get; set; }

    /// <summary>What the display has caught up with.</summary>
    public virtual int ViewCurrent { get; set; }

    public virtual void Notify(string key, int quantity) { }

    public virtual void NotifyUI() { }

    public virtual void UpdateClearUI() { }

    public virtual bool IsCleared() => Current > Goal;

    public virtual void DoSpawnByMission() { }

    /// <summary>For popups that show a goal as it stands.</summary>
    public virtual void UpdateCountImmediately() { }

    public virtual int GetRemainCount() => Goal - Current;
}
