using System.Numerics;

namespace Zorpa.Engine;

/// <summary>An object that an animator changes, from the first clip on that touched it.</summary>
internal sealed class AnimatedPart(Animator animator, SceneObject thing)
{
    private readonly Group? _group = thing.Get<Group>();
    private readonly Drawable? _drawable = thing.Get<Drawable>();

    private ClipPart? _clip;
    private PartLook _before = PartLook.AsAuthored;
    private PartLook _look = PartLook.AsAuthored;

    private Borrowed<float> _alpha;
    private Borrowed<Colour> _tint;
    private Borrowed<bool> _isActive;
    private Borrowed<Sprite?> _sprite;
    private string? _spriteName;

    public bool Exists => thing.Exists();
    public bool HasColour => _group is not null || _drawable is not null;

    /// <summary>Hands the part to the next clip; null lets it go back to how it was authored.</summary>
    public void Take(ClipPart? clip)
    {
        _clip = clip;
        _before = _look;
        _spriteName = null;
        if (clip?.Show is null && _isActive.IsOut) thing.IsActive = _isActive.GiveBack(thing.IsActive);
        if (clip?.Sprites is null && _sprite.IsOut && _drawable is Image image) image.Sprite = _sprite.GiveBack(image.Sprite);
    }

    /// <param name="time">Inside of the clip.</param>
    /// <param name="arrived">How far the look before has given way to the clip's.</param>
    public void Show(float time, float arrived)
    {
        if (_clip is null && _look == PartLook.AsAuthored) return;
        _look = _clip?.At(time) ?? PartLook.AsAuthored;
        if (arrived < 1) _look = PartLook.Lerp(_before, _look, arrived);

        thing.Transform.Pose = _look.Pose;
        ShowColour();
        if (_clip?.Show is { } show)
        {
            _isActive.Own(thing.IsActive);
            thing.IsActive = _isActive.Change(show.At(time));
        }
        if (_clip?.Sprites is { } sprites) ShowSprite(sprites.At(time));
    }

    private void ShowColour()
    {
        var tint = _look.Tint;
        if (_group is null) tint.W *= _look.Alpha;
        else if (_look.Alpha != 1) _group.Alpha = _alpha.Change(Math.Clamp(_alpha.Own(_group.Alpha) * _look.Alpha, 0, 1));
        else if (_alpha.IsOut) _group.Alpha = _alpha.GiveBack(_group.Alpha);

        if (_drawable is null) return;
        if (tint != Vector4.One)
        {
            var colour = _tint.Own(_drawable.Tint) * new Colour(tint.X, tint.Y, tint.Z, tint.W);
            _drawable.Tint = _tint.Change(colour.WithAlpha(Math.Clamp(colour.A, 0, 1)));
        }
        else if (_tint.IsOut) _drawable.Tint = _tint.GiveBack(_drawable.Tint);
    }

    private void ShowSprite(string name)
    {
        if (name == _spriteName || _drawable is not Image image) return;
        _spriteName = name;
        if (thing.Host.Assets.Find<Sprite>(name) is not { } sprite)
        {
            animator.Complain($"can't show \"{name}\"; there is no sprite of that name.");
            return;
        }
        _sprite.Own(image.Sprite);
        image.Sprite = _sprite.Change(sprite);
    }
}
