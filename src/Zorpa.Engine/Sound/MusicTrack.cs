namespace Zorpa.Engine;

/// <summary>One piece of music at a time, with a breath between two, and room for the effects in front of it.</summary>
internal sealed class MusicTrack(SoundOutput output)
{
    /// <summary>An effect that wants the music so many decibels softer wants it gone.</summary>
    private const float Silence = 20;

    private const float Fade = 0.4f, Breath = 0.2f;
    private const float SilenceFade = 0.15f;
    private const float DuckFade = 0.05f, DuckRise = 0.4f;

    private double _free;
    private bool _isWaiting;
    private Task _preparation = Task.CompletedTask;
    private bool _isSilenced;
    private float _duck;

    /// <summary>What plays, or waits until it may begin.</summary>
    public Playing? Current { get; private set; }

    public List<Hush> Hushes { get; } = [];

    public void Play(Playing next, double now)
    {
        Stop(now);
        Current = next;
        Prepare();
    }

    public void Stop(double now) => Stop(now, Fade, Breath);

    /// <summary>Lets the next piece begin when its time has come, and gives way to effects and popups: the greatest wish wins.</summary>
    public void Step(List<Playing> effects, double now)
    {
        var duck = 0f;
        foreach (var effect in effects) duck = Math.Max(duck, effect.Event.Duck);
        foreach (var hush in Hushes) duck = Math.Max(duck, hush.Decibels);
        var isSilenced = duck >= Silence;
        if (isSilenced && !_isSilenced && !_isWaiting) Stop(now, SilenceFade, breath: 0);
        _isSilenced = isSilenced;
        if (isSilenced) return;

        if (duck != _duck) output.Duck(duck, duck > _duck ? DuckFade : DuckRise);
        _duck = duck;
        if (!_isWaiting || now < _free || !_preparation.IsCompleted) return;
        _isWaiting = false;
        output.Play(Current!);
    }

    /// <summary>Lets it begin, in the first step that finds it ready; or again, for somebody who has just come to listen.</summary>
    public void Prepare()
    {
        if (Current is null) return;
        _preparation = output.Prepare(Current);
        _isWaiting = true;
    }

    private void Stop(double now, float fade, float breath)
    {
        if (Current is { } old && !_isWaiting)
        {
            output.Stop(old, fade);
            _free = now + fade + breath;
        }
        (Current, _isWaiting) = (null, false);
    }
}
