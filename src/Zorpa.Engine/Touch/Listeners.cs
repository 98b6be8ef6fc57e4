namespace Zorpa.Engine;

/// <summary>Brings notices to the components that want them.</summary>
internal static class Listeners
{
    /// <summary>The touched object or, when none of its components wants that kind of notice, the nearest one above that does.</summary>
    public static SceneObject? Nearest<T>(SceneObject? touched) where T : class
    {
        var place = touched;
        while (place is not null && !Wants<T>(place)) place = place.Parent;
        return place;
    }

    public static bool Wants<T>(SceneObject place) where T : class
    {
        // Counted, because walking a read-only list costs memory, and this is asked in every step.
        for (var i = 0; i < place.Components.Count; i++)
            if (place.Components[i] is T && IsAwake(place.Components[i])) return true;
        return false;
    }

    /// <summary>An error in one listener is logged; the others hear the notice all the same.</summary>
    public static void Tell<T, TNews>(SceneObject? place, TNews news, Action<T, TNews> notice) where T : class
    {
        // Listeners may add components, so this counts instead of walking.
        for (var i = 0; i < place?.Components.Count; i++)
        {
            var component = place.Components[i];
            if (component is not T listener || !IsAwake(component)) continue;
            try
            {
                notice(listener, news);
            }
            catch (Exception error)
            {
                component.Host.Log.Error(component, error);
            }
        }
    }

    private static bool IsAwake(Component component) => component.IsRunning && component.Exists();
}
