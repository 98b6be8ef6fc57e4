namespace Zorpa;

/// <summary>Shows a goal of the stage and how far it has come.</summary>
[Later("the display")]
public class BaseClearChecker : BaseUI, IClearChecker
{
    public virtual string ClearType => "";
    public virtual int Goal { get; set; }
    public virtual int Current { get; set; }

    public virtual void UpdateClearUI() { }
}
