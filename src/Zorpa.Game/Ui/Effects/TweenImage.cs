using System.Collections;

namespace Zorpa;

/// <summary>Shows one sprite after the other whenever it is switched on.</summary>
public sealed class TweenImage : Component
{
    [Authored] private List<Sprite> _sprites = [];
    [Authored] private TweenStyle _style;
    [Authored] private float _delayTime;

    /// <summary>Each sprite stays for the frame time, and not only for a step.</summary>
    [Authored] private bool _isTime;

    [Authored] private float _frameTime;

    /// <summary>On its way back it begins with the sprite that it ended with, so that one stays twice as long.</summary>
    private IEnumerable<Sprite> Round => _style == TweenStyle.PingPong ? _sprites.Concat(_sprites.AsEnumerable().Reverse()) : _sprites;

    protected override void OnEnabled() => Run(Play());

    private IEnumerator Play()
    {
        yield return Wait.Seconds(_delayTime);
        if (_sprites.Count == 0) yield break;
        var image = Object.Need<Image>();
        do
        {
            foreach (var sprite in Round)
            {
                image.Sprite = sprite;
                yield return _isTime ? Wait.Seconds(_frameTime) : Wait.Step;
            }
        }
        while (_style != TweenStyle.Once);
    }
}
