namespace Zorpa.Engine;

/// <summary>How the content of a list moves along one axis: under a finger, rolling out, and back from beyond its ends.</summary>
internal sealed class ScrollMotion
{
    /// <summary>Share of the speed that a second of rolling leaves.</summary>
    private const float Roll = 0.135f;

    /// <summary>How hard the ends pull back.</summary>
    private const float Pull = 14;

    /// <summary>Share of the way to the goal of a glide that is covered in one step.</summary>
    private const float Stride = 0.2f;

    private float _grip;
    private float _toGlide;

    /// <summary>Reference pixels a second.</summary>
    public float Speed { get; set; }

    public void Stop() => (Speed, _toGlide) = (0, 0);

    public void Grab(float finger, float position, ScrollRange range)
    {
        Stop();
        _grip = range.Unstretch(position) - finger;
    }

    public float Drag(float finger, float position, ScrollRange range, bool isElastic)
    {
        var next = isElastic ? range.Stretch(finger + _grip) : range.Clamp(finger + _grip);
        // Fingers tremble as they lift, so the last few steps count together.
        Speed += ((next - position) / Clock.StepSeconds - Speed) * 0.4f;
        return next;
    }

    public void Glide(float distance) => _toGlide += distance;

    /// <summary>Somebody else has moved the content, and the finger has hold of the same point as before.</summary>
    public void Shift(float distance) => _grip += distance;

    /// <summary>One step without a finger.</summary>
    public float Step(float position, ScrollRange range, bool isElastic)
    {
        if (_toGlide != 0) position = GlideOn(position, range);
        var end = range.Clamp(position);
        if (position != end) return isElastic ? SpringBack(position, end) : Rest(end);
        if (Speed == 0) return position;

        Speed *= MathF.Pow(Roll, Clock.StepSeconds);
        if (MathF.Abs(Speed) < 10) Speed = 0;
        var next = position + Speed * Clock.StepSeconds;
        return isElastic || next == range.Clamp(next) ? next : Rest(range.Clamp(next));
    }

    private float GlideOn(float position, ScrollRange range)
    {
        var stride = MathF.Abs(_toGlide) < 1 ? _toGlide : _toGlide * Stride;
        _toGlide -= stride;
        var next = range.Clamp(position + stride);
        if (next != position + stride) _toGlide = 0;
        return next;
    }

    /// <summary>A spring that returns as fast as it can without swinging.</summary>
    private float SpringBack(float position, float end)
    {
        const float time = Clock.StepSeconds;
        var over = position - end;
        var rush = Speed + Pull * over;
        var fade = MathF.Exp(-Pull * time);
        over = (over + rush * time) * fade;
        Speed = (Speed - Pull * rush * time) * fade;
        return MathF.Abs(over) < 0.5f && MathF.Abs(Speed) < 20 ? Rest(end) : end + over;
    }

    private float Rest(float position)
    {
        Speed = 0;
        return position;
    }
}
