/*
 * Turns the state of a button into a sprite, the place and grey of its label, and a squash motion.
 * Refresh reads the state anew and sets all but the motion, so the button must change its touch
 * before it calls Press, Release or Rest. Step moves only the squash.
 */
using System.Numerics;

namespace Zorpa.Engine;

/// <summary>What a button shows of its state.</summary>
internal sealed class ButtonLook(Button button)
{
    /// <summary>The lower lip of all button pictures, which is gone when they are pressed.</summary>
    private const float Lip = 8;

    private readonly GreyedLabel _greyed = new();
    private Loan<Sprite?> _sprite;
    private Loan<Vector3> _place;
    private Squash? _squash;

    /// <summary>
    /// Made by the first press; until then Release, Rest and Step have no motion to deal with.
    /// </summary>
    private Squash Squash => _squash ??= new Squash(button.Object);

    public void Press()
    {
        Squash.Press();
        Refresh();
    }

    public void Release(bool isClick)
    {
        _squash?.Release(isClick);
        Refresh();
    }

    /// <summary>Shows the state at once, without a motion.</summary>
    public void Rest()
    {
        _squash?.Stop();
        Refresh();
    }

    public void Step() => _squash?.Step();

    public void Refresh()
    {
        // Disabled goes before pressed; a state without a sprite ends the loan.
        var sprite = !button.IsInteractive ? button.DisabledSprite : button.IsPressed ? button.PressedSprite : null;
        if ((button.Image ?? button.Object.Get<Image>()) is { } image)
            image.Sprite = sprite is null ? _sprite.End(image.Sprite) : _sprite.Take(image.Sprite, sprite);

        if (!button.Label.Exists()) return;
        Sink(button.Label.Transform, button.IsPressed && button.PressedSprite is not null);
        _greyed.Show(button.Label, isGrey: !button.IsInteractive);
    }

    /// <summary>
    /// Counts from the original place, so a second Refresh during a press leaves a label from
    /// height 20 at 12, not 4.
    /// </summary>
    private void Sink(Transform label, bool isSunk) => label.LocalPosition = isSunk
        ? _place.Take(label.LocalPosition, _place.Original(label.LocalPosition) - new Vector3(0, Lip, 0))
        : _place.End(label.LocalPosition);
}
