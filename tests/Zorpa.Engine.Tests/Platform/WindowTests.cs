/*
 * Runs a real SDL window on the offscreen driver and checks what passes between it and the game:
 * input, focus, pauses, clipboard, text and resizing. window.Run occupies the test, so the script
 * of a test is a routine started on Host beforehand; it pushes SDL events, waits for the game to
 * read them and notes what it sees. The routines push the quit event in a finally block, which
 * lets window.Run come back. The helpers reach for the first window of the process, so just one
 * may be open.
 */
using System.Collections;
using System.Numerics;
using System.Text;
using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine.Tests;

/// <summary>
/// SDL's windows, events and hints belong to the whole process, and xunit does not run tests of one
/// collection side by side.
/// </summary>
[Collection("One screen")]
public sealed class WindowTests : TestHost
{
    [Fact]
    public void What_happens_to_a_window_reaches_the_game_in_the_next_step()
    {
        // The driver is chosen when video starts, so the hint has to come before the window.
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        using var window = new Window(new WindowSettings { Size = new(200, 300), Drawing = WindowDrawing.Memory });
        long left = 0;
        Host.Paused += () =>
        {
            Logged.Add("paused");
            // Remembers the step of the pause; the difference of 0 on resuming proves that the
            // game stood still in between.
            left = Host.Clock.Step;
        };
        Host.Resumed += () => Logged.Add($"resumed {Host.Clock.Step - left} steps later");
        Host.FocusChanged += hasFocus => Logged.Add($"focus {hasFocus}");
        Host.Run(HappenAndClose());
        window.Run(Host);
        // The first entry comes from opening the window, the others from the events that Happen
        // pushes.
        Assert.Equal(["focus True", "focus False", "paused", "resumed 0 steps later", "focus True"], Logged);
    }

    [Fact]
    public void Each_program_gets_the_form_of_the_clipboard_that_it_can_use()
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        using var window = new Window(new WindowSettings { Size = new(200, 300), Drawing = WindowDrawing.Memory });
        Host.Run(CopyAndClose());
        window.Run(Host);
        Assert.Equal(["PNG", "Sagt 안녕!", "Sagt 안녕!", "more"], Logged);
    }

    [Fact]
    public void A_window_takes_text_only_while_somebody_types_and_hands_it_on()
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        using var window = new Window(new WindowSettings { Size = new(200, 300), Drawing = WindowDrawing.Memory });
        var notes = new List<string>();
        Host.Run(TypeAndClose(notes));
        window.Run(Host);
        Assert.Equal(["takes text: False", "takes text: True", "💫い", "💫おい", "💫!", "takes text: False"], notes);
    }

    [Fact]
    public void A_window_of_another_size_shows_its_picture_though_nothing_in_it_has_changed()
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen"u8);
        using var window = new Window(new WindowSettings { Size = new(200, 300), Drawing = WindowDrawing.Memory });
        Host.Painter.Background = Colour.White;
        // Both window sizes are 2:3 and higher than 150 rows, so the picture itself stays the same
        // when the window grows and must be shown anew all the same.
        Host.Painter.Quality = Host.Painter.Quality with { MostRows = 150 };
        Host.Run(ResizeAndClose());
        window.Run(Host);
        Assert.Equal(["FFFFFFFF"], Logged);
    }

    /// <summary>
    /// The expected sizes are 640 by 1136 times the scale, shrunk in proportion where a side would
    /// pass 92 percent of the display: 1040 * 0.92 gives 957 rows, and 400 * 0.92 gives 368
    /// columns.
    /// </summary>
    [Theory]
    [InlineData(1920, 1040, 1, 539, 957)]
    [InlineData(2560, 1400, 1, 640, 1136)]
    [InlineData(3840, 2100, 1.5, 960, 1704)]
    [InlineData(400, 900, 1, 368, 653)]
    public void A_new_window_suits_its_display(int width, int height, float scale, int expectedWidth, int expectedHeight) =>
        Assert.Equal(new Vector2(expectedWidth, expectedHeight), WindowSize.For(new Vector2(width, height), scale));

    private IEnumerator HappenAndClose()
    {
        try
        {
            yield return Host.Run(Happen());
        }
        finally
        {
            Push(new() { type = (uint)SDL_EventType.SDL_EVENT_QUIT });
        }
    }

    private IEnumerator Happen()
    {
        yield return Wait.Step;
        Assert.Equal(new Vector2(200, 300), Host.Display.Size);

        Push(new() { button = new() { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = SDL_BUTTON_LEFT, x = 10, y = 20 } });
        Push(new() { tfinger = new() { type = SDL_EventType.SDL_EVENT_FINGER_DOWN, fingerID = (SDL_FingerID)7, x = 0.5f, y = 0.25f } });
        Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, scancode = SDL_Scancode.SDL_SCANCODE_ESCAPE, down = true } });
        yield return Wait.Step;
        // The mouse counts from the top in pixels and a finger in shares of the window, but the
        // game counts from the bottom: 300 - 20 = 280, and 300 - 0.25 * 300 = 225.
        Assert.Equal([new(10, 280), new(100, 225)], Host.Touches.Held.Select(touch => touch.Screen));
        Assert.True(Host.Touches.IsBackDown);

        Host.Reminders.Plan(1, "While you look, nobody calls.", TimeSpan.Zero);
        yield return Wait.Until(() => Host.Reminders.Planned.Count == 0);
        Push(new() { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST });
        yield return Wait.Step;
        // The reminder that fell due while the window had focus must not show up late, now that
        // focus is gone.
        Assert.Equal("Zorpa", Title);
        Host.Reminders.Plan(1, "Come back!", TimeSpan.Zero);
        yield return Wait.Until(() => Host.Reminders.Planned.Count == 0);
        Assert.Equal("Come back!", Title);

        Push(new() { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED });
        var isBack = false;
        // The game takes no steps while minimized, so this routine could not wake it; the
        // restoring event has to come from outside.
        _ = Task.Delay(200).ContinueWith(_ =>
        {
            isBack = true;
            Push(new() { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_RESTORED });
        });
        // Waits for the log and not for a step, as the event arrives from another thread at a
        // moment of its own.
        yield return Wait.Until(() => isBack && Logged[^1].StartsWith("resumed", StringComparison.Ordinal));
        Push(new() { type = (uint)SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED });
        yield return Wait.Until(() => Logged[^1] == "focus True");
        // With focus back, the reminder gives the title up again.
        Assert.Equal("Zorpa", Title);
    }

    private static unsafe string? Title => SDL_GetWindowTitle(SDL_GetWindows()![0]);

    private IEnumerator CopyAndClose()
    {
        try
        {
            yield return Wait.Step;
            Host.Clipboard.Put("Sagt 안녕!", "PNG"u8.ToArray());
            // Asks by form as a foreign program does, then by the game's own property; both must
            // give the same text.
            Logged.AddRange([Paste("image/png"), Paste("text/plain;charset=utf-8"), Host.Clipboard.Text]);
            Host.Clipboard.Text = "more";
            Logged.Add(Host.Clipboard.Text);
        }
        finally
        {
            Push(new() { type = (uint)SDL_EventType.SDL_EVENT_QUIT });
        }
    }

    private IEnumerator ResizeAndClose()
    {
        try
        {
            yield return UntilAllIsRead();
            Resize(400, 600);
            // The first wait lets the window read its new size, the second gives it another round
            // to show the picture in it.
            yield return UntilAllIsRead();
            yield return UntilAllIsRead();
            Logged.Add(FirstPixel);
        }
        finally
        {
            Push(new() { type = (uint)SDL_EventType.SDL_EVENT_QUIT });
        }
    }

    private IEnumerator TypeAndClose(List<string> notes)
    {
        try
        {
            new SceneObject("camera").Add<Camera>();
            var field = TestField.New(new SceneObject("canvas").Add<Canvas>().Object);
            yield return UntilAllIsRead();
            notes.Add(TakesText);
            field.Edit();
            yield return UntilAllIsRead();
            notes.Add(TakesText);

            PushText("💫い");
            // Puts the caret between the two letters, so that what follows shows the place of
            // insertion.
            PushKey(SDL_Keycode.SDLK_LEFT);
            yield return UntilAllIsRead();
            notes.Add(field.Value);
            PushText("お", isComposed: true);
            yield return UntilAllIsRead();
            // Read from Words and not from Value, because a text still being composed is shown at
            // the caret before it is entered.
            notes.Add(field.Words.Value);
            // An empty composition takes the unfinished letter away again. Delete then removes the
            // letter behind the caret, and the paste puts the mark in its place.
            PushText("", isComposed: true);
            PushKey(SDL_Keycode.SDLK_DELETE);
            Host.Clipboard.Text = "!";
            PushKey(SDL_Keycode.SDLK_V, SDL_Keymod.SDL_KMOD_LCTRL);
            yield return UntilAllIsRead();
            notes.Add(field.Value);

            PushKey(SDL_Keycode.SDLK_RETURN);
            yield return UntilAllIsRead();
            yield return UntilAllIsRead();
            notes.Add(TakesText);
        }
        finally
        {
            Push(new() { type = (uint)SDL_EventType.SDL_EVENT_QUIT });
        }
    }

    /// <summary>A slow picture is followed by several steps, and events are read once a picture.</summary>
    private static Wait UntilAllIsRead()
    {
        // Puts one event into the queue, so that the wait cannot end before the window has read at
        // least once.
        Push(new() { type = (uint)SDL_EventType.SDL_EVENT_USER });
        return Wait.Until(() => !SDL_HasEvents(0, uint.MaxValue));
    }

    private static unsafe void Resize(int width, int height) => SDL_SetWindowSize(SDL_GetWindows()![0], width, height);

    /// <summary>
    /// Reads the upper left pixel as one 32-bit number, which works because the window draws to
    /// memory.
    /// </summary>
    private static unsafe string FirstPixel => $"{*(uint*)SDL_GetWindowSurface(SDL_GetWindows()![0])->pixels:X8}";

    private static unsafe string TakesText => $"takes text: {(bool)SDL_TextInputActive(SDL_GetWindows()![0])}";

    private static void PushKey(SDL_Keycode key, SDL_Keymod held = default) =>
        Push(new() { key = new() { type = SDL_EventType.SDL_EVENT_KEY_DOWN, key = key, mod = held, down = true } });

    /// <summary>The system reads it where it lies, so it stays there.</summary>
    private static unsafe void PushText(string text, bool isComposed = false)
    {
        var letters = (byte*)System.Runtime.InteropServices.Marshal.StringToCoTaskMemUTF8(text);
        if (isComposed) Push(new() { edit = new() { type = SDL_EventType.SDL_EVENT_TEXT_EDITING, text = letters, start = -1 } });
        else Push(new() { text = new() { type = SDL_EventType.SDL_EVENT_TEXT_INPUT, text = letters } });
    }

    /// <summary>As another program would.</summary>
    private static unsafe string Paste(string form)
    {
        nuint size;
        var data = SDL_GetClipboardData(form, &size);
        var text = Encoding.UTF8.GetString((byte*)data, (int)size);
        // SDL hands over a buffer that the caller has to free, so the text is copied out first.
        SDL_free(data);
        return text;
    }

    /// <summary>
    /// SDL copies the event into its queue, so the address of a parameter that ends with this call
    /// is enough.
    /// </summary>
    private static unsafe void Push(SDL_Event one) => SDL_PushEvent(&one);
}
