namespace Zorpa;

/// <summary>The base of every screen and popup.</summary>
[Later("opening, closing and settings of screens")]
public abstract class BaseUI : BaseSceneObject
{
    /// <summary>Called when the screen closes.</summary>
    public Action? OnCloseUICallback { get; set; }

    public virtual void Init(SceneObject canvas)
    {
        Object.SetParent(canvas, keepWorld: false);
        OnInit();
    }

    protected virtual void OnInit() { }

    public virtual void OnClose() { }
}
