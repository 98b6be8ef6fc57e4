namespace Zorpa.Engine;

/// <summary>Searches run depth first in tree order, the object itself first. Destroyed things are never found.</summary>
public sealed partial class SceneObject
{
    /// <summary>The first component of this object that is a T, which may be an interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in _components)
            if (component is T found && component.Exists()) return found;
        return null;
    }

    /// <summary>The component that must be there, with an error that names the object when it is not.</summary>
    public T Need<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"{Path} has no {typeof(T).Name}; add one to its template.");

    /// <summary>The nearest one of the objects above, not of this one.</summary>
    public T? FindAbove<T>() where T : class
    {
        for (var above = Parent; above is not null; above = above.Parent)
            if (above.Get<T>() is { } found) return found;
        return null;
    }

    public T? Find<T>(bool withInactive = false) where T : class
    {
        if (!IsSearched(withInactive)) return null;
        if (Get<T>() is { } own) return own;
        foreach (var child in _children)
            if (child.Find<T>(withInactive) is { } found) return found;
        return null;
    }

    public List<T> FindAll<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        FindAll(found, withInactive);
        return found;
    }

    public void FindAll<T>(List<T> found, bool withInactive = false) where T : class
    {
        if (!IsSearched(withInactive)) return;
        foreach (var component in _components)
            if (component is T match && component.Exists()) found.Add(match);
        foreach (var child in _children) child.FindAll(found, withInactive);
    }

    public SceneObject? FindNamed(string name, bool withInactive = false)
    {
        if (!IsSearched(withInactive)) return null;
        if (Name == name) return this;
        foreach (var child in _children)
            if (child.FindNamed(name, withInactive) is { } found) return found;
        return null;
    }

    /// <summary>Follows names downwards: "Panel/Resume"; "." is the object itself. Activity plays no part.</summary>
    public SceneObject? At(string path)
    {
        var place = this;
        foreach (var step in path.Split('/'))
        {
            if (step is "." or "") continue;
            place = place._children.Find(child => child.Name == step && child.Exists());
            if (place is null) return null;
        }
        return place;
    }

    private bool IsSearched(bool withInactive) => !IsGone && (withInactive || IsActiveInTree);
}
