using System.Diagnostics.CodeAnalysis;

namespace Zorpa.Engine;

/// <summary>
/// What lives in a scene and can be destroyed: scene objects and their components.
/// Other code may still hold a reference afterwards, so ask <see cref="Existence.Exists"/>, never null.
/// </summary>
public abstract class EngineObject
{
    internal bool IsGone { get; private protected set; }
}

public static class Existence
{
    /// <summary>False for null and, from the very call of Destroy on, for what was destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this EngineObject? thing) => thing is { IsGone: false };
}
