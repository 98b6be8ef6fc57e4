namespace Zorpa;

/// <summary>Counts one goal of the stage and shows how it stands.</summary>
public class BaseClearChecker : BaseIngameUI, IClearChecker
{
    [Authored] protected Text? _currentText;
    [Authored] private string _clearType = "";

    /// <summary>Where trails arrive; the middle of the whole when nothing is told.</summary>
    [Authored] private SceneObject? _point;

    public override IngameUI UIType => IngameUI.Score;
    public virtual SceneObject Point => _point ?? Object;
    public virtual string ClearType => _clearType;
    public virtual int Goal { get; set; }
    public virtual int Current { get; set; }

    /// <summary>What the display has caught up with.</summary>
    public virtual int ViewCurrent { get; set; }

    public void SetClearType(string clearType) => _clearType = clearType;

    public override void InitUI()
    {
        Show("");
        Init();
    }

    public virtual void Notify(string key, int quantity)
    {
        if (key == ClearType) Current = Math.Max(Current + quantity, 0);
    }

    public virtual void NotifyUI()
    {
        UpdateClearUI();
        PlayAnimation("Get");
    }

    public virtual void UpdateClearUI() => Show($"{Current}");

    public virtual bool IsCleared() => Current > Goal;

    public virtual void DoSpawnByMission() => Object.Get<IBuilderFromMission>()?.DoSpawnByMission();

    /// <summary>For popups that show a goal as it stands.</summary>
    public virtual void UpdateCountImmediately() { }

    public virtual int GetRemainCount() => Goal - Current;

    protected void Show(string text) => _currentText?.Value = text;
}
