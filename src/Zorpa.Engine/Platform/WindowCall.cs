using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>Calls a player who looks at something else: the window flashes in the task bar, and its title tells why.</summary>
internal sealed unsafe class WindowCall(Pane pane, Reminders reminders)
{
    /// <summary>Null while nobody is called.</summary>
    private string? _usualTitle;

    private bool IsLookedAt => SDL_GetWindowFlags(pane.Window).HasFlag(SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS);

    public void CallIfDue()
    {
        if (reminders.TakeDue() is not { } reminder || IsLookedAt) return;
        _usualTitle ??= SDL_GetWindowTitle(pane.Window);
        SDL_SetWindowTitle(pane.Window, reminder.Text);
        SDL_FlashWindow(pane.Window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    /// <summary>The player has come.</summary>
    public void End()
    {
        if (_usualTitle is not null) SDL_SetWindowTitle(pane.Window, _usualTitle);
        _usualTitle = null;
    }
}
