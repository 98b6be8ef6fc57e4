using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>Calls a player who looks at something else: the window flashes in the task bar, and its title tells why.</summary>
internal sealed unsafe class WindowCall(Pane pane, Reminders reminders)
{
    /// <summary>Null while nobody is called.</summary>
    private string? _usualTitle;

    private bool _isLookedAt;

    public void CallIfDue()
    {
        if (reminders.TakeDue() is not { } reminder || _isLookedAt) return;
        _usualTitle ??= SDL_GetWindowTitle(pane.Window);
        SDL_SetWindowTitle(pane.Window, reminder.Text);
        SDL_FlashWindow(pane.Window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    public void Look(bool isLookedAt)
    {
        _isLookedAt = isLookedAt;
        if (!isLookedAt || _usualTitle is null) return;
        SDL_SetWindowTitle(pane.Window, _usualTitle);
        _usualTitle = null;
    }
}
