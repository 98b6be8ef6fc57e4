using System.Collections;

namespace Zorpa;

/// <summary>Takes the pages of a scroll view from one place of rest to the next. A finger stops it.</summary>
internal sealed class PageGlide
{
    private readonly ScrollView _scroll;
    private Routine? _glide;

    public PageGlide(ScrollView scroll)
    {
        _scroll = scroll;
        scroll.RollsOn = false;
        scroll.DragBegan += Stop;
    }

    public bool IsRunning => _glide is { IsRunning: true };

    /// <summary>How far the pages lie to the right of where they began.</summary>
    public float Place
    {
        get => _scroll.Content.AnchoredPosition.X;
        set => _scroll.Content.AnchoredPosition = _scroll.Content.AnchoredPosition with { X = value };
    }

    /// <summary>The <see cref="Place"/> where a glide ends. It can change on the way.</summary>
    public float Target { get; set; }

    public void Start(float seconds, Action? arrived = null)
    {
        Stop();
        _glide = Util.Run(Glide(seconds, arrived));
    }

    public void Stop() => Util.Stop(_glide);

    /// <summary>In real time, as a finger moves them: above a stage that stands still, too.</summary>
    private IEnumerator Glide(float seconds, Action? arrived)
    {
        var start = Place;
        for (var time = Clock.StepSeconds; time < seconds; time += Clock.StepSeconds)
        {
            yield return null;
            if (!_scroll.Exists()) yield break;
            Place = float.Lerp(start, Target, time / seconds);
        }
        yield return null;
        if (!_scroll.Exists()) yield break;
        Place = Target;
        arrived?.Invoke();
    }
}
