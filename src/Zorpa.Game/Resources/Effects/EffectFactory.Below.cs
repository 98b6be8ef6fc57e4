namespace Zorpa;

// While another scene lies over this one, it has effects of its own.
public sealed partial class EffectFactory
{
    private List<EffectIdentifier> _effectsBelow = [];
    private SceneObject? _placeBelow;

    /// <summary>Whatever is out stays with those who have it, but isn't seen until <see cref="TakeOver"/>.</summary>
    public void HandOver()
    {
        _placeBelow = new SceneObject("Below", Object) { IsActive = false };
        _effectsBelow = [.. _instantiatedObj];
        _instantiatedObj.Clear();
        Move(Object, _placeBelow);
    }

    /// <summary>Takes back what the other scene had.</summary>
    public void TakeOver()
    {
        OnCloseGameScene();
        if (_placeBelow is not { } place) return;
        Move(place, Object);
        _instantiatedObj.AddRange(_effectsBelow);
        _effectsBelow = [];
        place.Destroy();
        _placeBelow = null;
    }

    /// <summary>Those that were attached to something else went with it.</summary>
    private void Move(SceneObject from, SceneObject to)
    {
        foreach (var effect in _effectsBelow)
            if (effect.Exists() && effect.Object.Parent == from) effect.Object.SetParent(to);
    }
}
