namespace Zorpa;

/// <summary>A screen with a list whose entries come and go. Those that are not shown wait for the next time.</summary>
public abstract class BaseViewController : BaseUI
{
    private readonly Dictionary<Type, Stack<BaseView>> _contentsPool = [];
    private readonly List<BaseView> _items = [];
    private SceneObject? _itemHolder;

    protected override void OnClose() => CollectAll();

    /// <summary>Builds the list anew; entries ask for it when they changed something.</summary>
    public virtual void RenewContentView() { }

    /// <summary>Where the entries lie; to be told before the first one is asked for.</summary>
    protected void SetHolder(SceneObject holder) => _itemHolder = holder;

    /// <summary>An entry at the end of the list; null when T names no template.</summary>
    protected T? GetContentItem<T>() where T : BaseView
    {
        if (!_contentsPool.TryGetValue(typeof(T), out var idle)) _contentsPool.Add(typeof(T), idle = new Stack<BaseView>());
        if (!idle.TryPop(out var view)) view = Make<T>();
        if (!view.Exists()) return null;
        view.ShowItem();
        _items.Add(view);
        return (T)view;
    }

    /// <summary>Takes an entry off the list; one that is not on it stays as it is.</summary>
    protected void CollectContentItem(BaseView view)
    {
        if (!_items.Remove(view)) return;
        view.CloseItem();
        _contentsPool[view.GetType()].Push(view);
    }

    protected void CollectAll() => CollectAll<BaseView>();

    protected void CollectAll<T>() where T : BaseView
    {
        foreach (var view in _items.FindAll(view => view is T { IsActive: true })) CollectContentItem(view);
    }

    private T? Make<T>() where T : BaseView
    {
        var view = QuentaResources.UI<T>()?.Get<T>();
        view?.Initialize(this, _itemHolder ?? Object);
        return view;
    }
}
