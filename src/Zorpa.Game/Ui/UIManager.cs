namespace Zorpa;

/// <summary>Opens and closes screens by their type.</summary>
[Later("screens and canvases")]
public sealed class UIManager : Component
{
    public static UIManager Instance => Util.GetSingletoneComponent<UIManager>();

    /// <summary>Null when it isn't there.</summary>
    public T? GetUI<T>() where T : BaseUI => Host.Scenes.Find<T>();

    /// <summary>Null when it can't be opened.</summary>
    public T? ShowUI<T>() where T : BaseUI => GetUI<T>();

    public void CloseUI<T>() where T : BaseUI { }

    public bool IsActivated<T>() where T : BaseUI => GetUI<T>().Exists();

    /// <summary>Gives every canvas its touch back.</summary>
    public void EnableTouchCanvasGroup() { }

    public void PutUIToCanvas(UICanvasType type, SceneObject thing) { }
}
