namespace Zorpa;

/// <summary>Pictures of events at the side of the town. Nothing happens while their column wasn't made.</summary>
public sealed partial class UIManager
{
    /// <summary>Every button made so far.</summary>
    private readonly List<BaseSideButton> _sideButtons = [];

    /// <summary>One more, besides those of its class that are shown: each event has its own.</summary>
    public static T? AttachSideButton<T>() where T : BaseSideButton => Attach<T>(GetClosedSideButton);

    /// <summary>The one of its class, for what there is only one of.</summary>
    public static T? ShowSideButton<T>() where T : BaseSideButton => Attach<T>(GetSideButton);

    public static void ClearSideButton<T>() where T : BaseSideButton
    {
        if (GetUI<HomeSideButtons>() is not { } column) return;
        foreach (var button in GetSideButtons(typeof(T))) column.DetachSideButton(button);
    }

    public static void AddSideButton<T>() where T : BaseSideButton
    {
        if (Instance is not { } manager || !GetUI<HomeSideButtons>().Exists() || QuentaResources.UI<T>()?.Get<T>() is not { } button) return;
        manager._sideButtons.Add(button);
    }

    public static void ShowSideButtons() => GetUI<HomeSideButtons>()?.SetActive(true);

    public static void HideSideButtons() => GetUI<HomeSideButtons>()?.SetActive(false);

    public static bool ExistSideButton(Type type) => GetSideButton(type).Exists();
    public static bool ExistClosedSideButton(Type type) => GetClosedSideButton(type).Exists();
    public static BaseSideButton? GetSideButton(Type type) => GetSideButtons(type).FirstOrDefault();
    public static BaseSideButton? GetClosedSideButton(Type type) => GetSideButtons(type).Find(button => !button.IsShow);

    /// <summary>The buttons of exactly that class.</summary>
    public static List<BaseSideButton> GetSideButtons(Type type) =>
        Instance?._sideButtons.FindAll(button => button.Exists() && button.GetType() == type) ?? [];

    private static T? Attach<T>(Func<Type, BaseSideButton?> find) where T : BaseSideButton
    {
        if (GetUI<HomeSideButtons>() is not { } column) return null;
        if (!find(typeof(T)).Exists()) AddSideButton<T>();
        if (find(typeof(T)) is not T button) return null;
        column.AttachSideButton(button);
        return button;
    }
}
