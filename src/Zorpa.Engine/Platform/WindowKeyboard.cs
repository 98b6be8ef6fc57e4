using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>
/// Brings the game what is typed, with all that the system has for it: its input methods, and keys on the screen of a device
/// that has no others.
/// </summary>
internal sealed unsafe class WindowKeyboard(Pane pane, Host host)
{
    private InputField? _field;
    private (Vector2 From, Vector2 To, Vector2 Caret) _place;

    /// <summary>Goes with the player from field to field. To be called once a frame.</summary>
    public void Follow()
    {
        var field = host.Keyboard.Field;
        if (field != _field) Change(field);
        // Some devices let players put the keys away by themselves.
        else if (field is not null && !SDL_TextInputActive(pane.Window)) field.End();
        if (field is not null) ShowPlace(field);
    }

    public void Type(in SDL_TextInputEvent typed) => host.Keyboard.Type(typed.GetText() ?? "");

    public void Compose(in SDL_TextEditingEvent edit)
    {
        var text = edit.GetText() ?? "";
        var (start, end) = edit.start < 0 ? (text.Length, text.Length)
            : (LengthOf(text, edit.start), LengthOf(text, edit.start + Math.Max(0, edit.length)));
        host.Keyboard.Compose(text, start..end);
    }

    public void Press(in SDL_KeyboardEvent key)
    {
        var isCommand = (key.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        EditingKey? meant = key.key switch
        {
            SDL_Keycode.SDLK_A when isCommand => EditingKey.SelectAll,
            SDL_Keycode.SDLK_V when isCommand => EditingKey.Paste,
            SDL_Keycode.SDLK_LEFT => EditingKey.Left,
            SDL_Keycode.SDLK_RIGHT => EditingKey.Right,
            SDL_Keycode.SDLK_HOME => EditingKey.Home,
            SDL_Keycode.SDLK_END => EditingKey.End,
            SDL_Keycode.SDLK_BACKSPACE => EditingKey.Backspace,
            SDL_Keycode.SDLK_DELETE => EditingKey.Delete,
            SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => EditingKey.Enter,
            _ => null,
        };
        if (meant is { } editing) host.Keyboard.Press(editing);
    }

    private void Change(InputField? field)
    {
        // Also from one field to the next, so that nothing half composed comes along.
        if (_field is not null) SDL_StopTextInput(pane.Window);
        if (field is not null) SDL_StartTextInput(pane.Window);
        _field = field;
    }

    /// <summary>What input methods suggest appears beside the caret, and keys on the screen don't cover the field.</summary>
    private void ShowPlace(InputField field)
    {
        if (host.MainCamera is not { } camera || field.Object.Area is not { Rect: var rect }) return;
        var place = (
            From: ToWindow(camera, field.Transform.ToWorld(new Vector3(rect.At(new Vector2(0, 1)), 0))),
            To: ToWindow(camera, field.Transform.ToWorld(new Vector3(rect.At(new Vector2(1, 0)), 0))),
            Caret: ToWindow(camera, field.Caret.Transform.Position));
        if (place == _place) return;
        _place = place;
        var size = place.To - place.From;
        var area = new SDL_Rect { x = (int)place.From.X, y = (int)place.From.Y, w = (int)size.X, h = (int)size.Y };
        SDL_SetTextInputArea(pane.Window, &area, (int)(place.Caret.X - place.From.X));
    }

    /// <summary>To the window's own units, y down.</summary>
    private Vector2 ToWindow(Camera camera, Vector3 world)
    {
        var pixels = camera.WorldToScreen(world);
        return (pixels with { Y = host.Display.Size.Y - pixels.Y }) / SDL_GetWindowPixelDensity(pane.Window);
    }

    /// <summary>The system counts whole signs, of which some take two places in a text.</summary>
    private static int LengthOf(string text, int signs) => text.EnumerateRunes().Take(signs).Sum(sign => sign.Utf16SequenceLength);
}
