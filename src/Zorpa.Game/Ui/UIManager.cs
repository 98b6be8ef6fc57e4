namespace Zorpa;

/// <summary>Opens and closes screens by their type.</summary>
[Later("screens and canvases")]
public sealed class UIManager : Component
{
    public static UIManager Instance => Util.GetSingletoneComponent<UIManager>();

    public T? GetUI<T>() where T : BaseUI => null;

    /// <summary>Gives every canvas its touch back.</summary>
    public void EnableTouchCanvasGroup() { }

    public void PutUIToCanvas(UICanvasType type, SceneObject thing) { }
}
