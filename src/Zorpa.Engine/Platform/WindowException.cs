using SDL;

namespace Zorpa.Engine;

/// <summary>The system gives no window, or none of the kind that was asked for.</summary>
public sealed class WindowException(string message) : Exception($"{message}: {SDL3.SDL_GetError()}");
