using System.Numerics;

namespace Zorpa;

/// <summary>One entry of a screen's list. The screen makes it once and shows it again and again.</summary>
public abstract class BaseView : Component
{
    protected BaseViewController? _parent;

    public bool IsActive { get; private set; }

    public void Initialize(BaseViewController parent, SceneObject holder)
    {
        _parent = parent;
        Object.SetParent(holder, keepWorld: false);
        (Transform.LocalScale, Transform.LocalPosition) = (Vector3.One, Vector3.Zero);
        LocalizeHelper.Localize(Object);
        OnInit();
    }

    /// <summary>Shows it as the last of the list.</summary>
    public void ShowItem()
    {
        Object.SiblingIndex = int.MaxValue;
        Object.IsActive = true;
        IsActive = true;
    }

    public void CloseItem()
    {
        Object.IsActive = false;
        IsActive = false;
    }

    /// <summary>Once, when it has been made.</summary>
    protected virtual void OnInit() { }

    /// <summary>Lets the screen build its list anew.</summary>
    protected void RenewContentView() => _parent?.RenewContentView();
}
