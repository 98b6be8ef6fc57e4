namespace Zorpa;

/// <summary>Screens by their class, of which each has one, or by the name of their template.</summary>
public sealed partial class UIManager
{
    private const string Copy = "(Clone)";

    /// <summary>Opens a screen on top of its canvas, and makes it first when needed. Null when it has no template.</summary>
    public static T? ShowUI<T>() where T : BaseUI => ShowUI(typeof(T)) as T;

    /// <summary>Null while the screen was never made. A screen of exactly that class goes before derived ones.</summary>
    public static T? GetUI<T>() where T : BaseUI => GetUI(typeof(T)) as T;

    public static void CloseUI<T>() where T : BaseUI
    {
        if (GetUI<T>() is { } screen) Close(screen);
    }

    /// <summary>Makes a screen ahead of use and leaves it closed.</summary>
    public static T PreAddUI<T>() where T : BaseUI
    {
        try
        {
            if (!Has(typeof(T))) AddUI(typeof(T));
            var screen = GetUI<T>() ?? throw new InvalidOperationException($"{typeof(T)} can't be made; the log says why.");
            screen.PreAddUI();
            return screen;
        }
        catch
        {
            OstrelService.VulmError($"PreAddUI Error : {typeof(T).FullName}", "", "");
            throw;
        }
    }

    /// <summary>Whether it has a template. Who closes or remembers other screens for this one asks first.</summary>
    public static bool CanShow<T>() where T : BaseUI
    {
        if (!Has(typeof(T)) && AddUI(typeof(T))) GetUI<T>()!.PreAddUI();
        return Has(typeof(T));
    }

    public static bool IsActivated<T>() where T : BaseUI => GetUI<T>() is { IsActive: true };

    /// <summary>For screens that share a class or get their template from data.</summary>
    public static BaseUI? ShowUIByName(string name) => Make(name) is { } screen ? Show(screen) : null;

    public static T? ShowUIByName<T>(string name) where T : BaseUI => ShowUIByName(name) as T;

    public static void Close(BaseUI screen)
    {
        if (screen.IsOpen) screen.CloseUI();
        RenewDimmed();
    }

    /// <summary>Except those that are always open.</summary>
    public static void CloseAll() => CloseAll(static _ => false);

    public static void CloseAllCanvasType(UICanvasType type) => CloseEach(screen => screen.CanvasType == type && !screen.AlwaysOpen);

    public static void CloseEach(Predicate<BaseUI> which)
    {
        foreach (var screen in Instance?.Screens.FindAll(which) ?? []) Close(screen);
    }

    private static void CloseAll(Predicate<BaseUI> comesBack)
    {
        if (Instance is not { } manager) return;
        // What they call when they close may open and make others, which stay.
        foreach (var screen in manager.Screens.FindAll(screen => screen is { IsOpen: true, AlwaysOpen: false }))
            if (screen.IsOpen) screen.CloseUI(comesBack(screen));
        manager.HideDimmed();
    }

    private static BaseUI? ShowUI(Type type)
    {
        if (!Has(type) && !AddUI(type)) return null;
        return Show(GetUI(type)!);
    }

    private static BaseUI? GetUI(Type type)
    {
        BaseUI? derived = null;
        foreach (var screen in Instance?.Screens ?? [])
        {
            if (screen.GetType() == type) return screen;
            if (type.IsInstanceOfType(screen)) derived ??= screen;
        }
        return derived;
    }

    private static bool Has(Type type) => GetUI(type)?.GetType() == type;

    /// <summary>The screen of that name, made the first time; null when it has no template.</summary>
    private static BaseUI? Make(string name)
    {
        if (!Named(name).Exists()) AddUI(QuentaResources.UI_ByName(name), name);
        return Named(name);
    }

    private static BaseUI? Named(string name) =>
        Instance?.Screens.Find(screen => screen.Object.Name.Replace(Copy, "", StringComparison.Ordinal) == name);

    private static BaseUI Show(BaseUI screen)
    {
        if (screen.ActiveNextFrame) screen.ShowNextStep();
        else screen.ShowUI();
        EventManager.CheckEventPopup(screen.PlacementType);
        UIEventManager.Notify(screen.GetType().FullName!);
        RenewDimmed();
        return screen;
    }

    private static bool AddUI(Type type) => AddUI(HasInstance ? QuentaResources.UI(type) : null, type);

    private static bool AddUI(SceneObject? made, object name)
    {
        if (Instance is not { } manager || made?.Get<BaseUI>() is not { } screen)
        {
            Host.Current.Log.Warning(null, $"UI Not Exist!!! : {name}");
            made?.Destroy();
            return false;
        }
        screen.Init(GetCanvasTransform(screen));
        manager._uis.Add(screen);
        return true;
    }
}
