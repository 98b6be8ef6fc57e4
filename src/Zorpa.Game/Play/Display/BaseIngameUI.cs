namespace Zorpa;

/// <summary>An element of the stage's display, which <see cref="GameUIManager"/> sets up and renews.</summary>
public abstract class BaseIngameUI : BaseUI
{
    public virtual IngameUI UIType => IngameUI.None;

    public virtual void InitUI() { }

    public virtual void UpdateUI() { }
}
