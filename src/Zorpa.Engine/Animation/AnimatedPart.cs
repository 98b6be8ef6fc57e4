/*
 * Applies the clips of an animator to one object and gives back what they changed. Take hands over
 * to the next clip and remembers the look to fade from; Show then sets pose, colour, activity and
 * sprite for a moment. The loans keep the authored values, so changes are always worked out from
 * those and not from what the last step left.
 */
namespace Zorpa.Engine;

/// <summary>An object that an animator changes, from the first clip on that touched it.</summary>
internal sealed class AnimatedPart(Animator animator, SceneObject thing)
{
    private readonly Group? _group = thing.Get<Group>();
    private readonly Drawable? _drawable = thing.Get<Drawable>();

    private ClipPart? _clip;
    private PartLook _before = PartLook.AsAuthored;
    private PartLook _look = PartLook.AsAuthored;
    private string? _spriteName;

    private Loan<float> _alpha;
    private Loan<Colour> _tint;
    private Loan<bool> _isActive;
    private Loan<Sprite?> _sprite;

    public bool Exists => thing.Exists();
    public bool HasColour => _group is not null || _drawable is not null;

    /// <summary>Hands the part to the next clip; null lets it go back to how it was authored.</summary>
    public void Take(ClipPart? clip)
    {
        _clip = clip;
        // The look as last shown, even in the middle of a fade, so a new clip starts without a
        // jump.
        _before = _look;
        _spriteName = null;
        // Activity and sprite can't fade, so they go back at once unless the new clip has a track
        // for them. Pose and colour go back through Show.
        if (clip?.Show is null) thing.IsActive = _isActive.End(thing.IsActive);
        if (clip?.Sprites is null && _drawable is Image image) image.Sprite = _sprite.End(image.Sprite);
    }

    /// <param name="time">Inside of the clip.</param>
    /// <param name="arrival">How far the look before has given way to the clip's.</param>
    public void Show(float time, float arrival)
    {
        // Without a clip, Show goes on until the look has arrived at the authored one, and then
        // leaves the object alone.
        if (_clip is null && _look == PartLook.AsAuthored) return;
        var look = _clip?.At(time) ?? PartLook.AsAuthored;
        if (arrival < 1) look = PartLook.Lerp(_before, look, arrival);

        thing.Transform.Pose = look.Pose;
        if (look.HasColour) ShowColour(look);
        else if (_look.HasColour) EndColour();
        // Only after the colour: the branch above needs the look before to see that a colour has
        // just ended.
        _look = look;

        if (_clip?.Show is { } show) thing.IsActive = _isActive.Take(thing.IsActive, show.At(time));
        if (_clip?.Sprites is { } sprites) ShowSprite(sprites.At(time));
    }

    private void ShowColour(in PartLook look)
    {
        var tint = look.Tint;
        // A group takes the alpha for itself; without one it goes into the tint, so it never
        // counts twice.
        if (_group is null) tint.W *= look.Alpha;
        else _group.Alpha = _alpha.Take(_group.Alpha, Math.Clamp(_alpha.Original(_group.Alpha) * look.Alpha, 0, 1));

        if (_drawable is null) return;
        var colour = _tint.Original(_drawable.Tint) * new Colour(tint.X, tint.Y, tint.Z, tint.W);
        _drawable.Tint = _tint.Take(_drawable.Tint, colour.WithAlpha(Math.Clamp(colour.A, 0, 1)));
    }

    private void EndColour()
    {
        if (_group is not null) _group.Alpha = _alpha.End(_group.Alpha);
        if (_drawable is not null) _drawable.Tint = _tint.End(_drawable.Tint);
    }

    private void ShowSprite(string name)
    {
        if (name == _spriteName || _drawable is not Image image) return;
        // Kept even when the search fails, so a missing sprite isn't looked up again at every
        // step.
        _spriteName = name;
        if (FindSprite(name, image) is { } sprite) image.Sprite = _sprite.Take(image.Sprite, sprite);
        else animator.Complain($"can't show \"{name}\"; there is no sprite of that name.");
    }

    private Sprite? FindSprite(string name, Image image) => name[0] == ClipSet.Look
        ? _sprite.Original(image.Sprite)?.WithLook(name, thing.Host.Assets)
        : thing.Host.Assets.Find<Sprite>(name);
}
