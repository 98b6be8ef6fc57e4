namespace Zorpa;

/// <summary>A popup that can remove itself for good.</summary>
public abstract class BasePopup : BaseUI
{
    public void DelayClose(float delay, bool destroy)
    {
        if (destroy) Util.DelayedAction(Remove, delay);
    }

    public void Remove()
    {
        Object.Destroy();
        UIManager.RenewDimmed();
    }
}
