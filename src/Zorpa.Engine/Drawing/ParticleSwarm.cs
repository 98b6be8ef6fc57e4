/*
 * Keeps one emitter's particles as they were at birth and works out the place, turn and colour of
 * each anew at every drawing. Add fills an array that MakeRoom packs or enlarges when it is full,
 * and Draw passes over the dead still lying in it. Clock and settings come from the emitter given
 * at construction, even after TakeOver hands the swarm to another one.
 */
using System.Numerics;

namespace Zorpa.Engine;

/// <summary>All that one emitter has in the air.</summary>
internal sealed class ParticleSwarm(Particles emitter) : Trace
{
    private Particle[] _all = [];
    private int _count;
    /// <summary>
    /// The latest end of those added since the last Clear, drawn or not, so quality does not change
    /// when IsOver turns true.
    /// </summary>
    private double _end;

    public override bool IsOver => emitter.Now > _end - Clock.HalfStep;

    /// <param name="isDrawn">An effect takes its time also for those that nobody sees.</param>
    public void Add(in Particle particle, bool isDrawn)
    {
        _end = Math.Max(_end, particle.Born + particle.Life);
        if (!isDrawn) return;
        if (_count == _all.Length) MakeRoom();
        _all[_count++] = particle;
    }

    public void Clear() => (_count, _end) = (0, 0);

    /// <summary>Moves all from the space of an object into the world.</summary>
    public void Release(in Matrix3x2 space)
    {
        // This overwrites the birth values, so a second call would apply the space twice.
        for (var i = 0; i < _count; i++) _all[i] = _all[i].In(space, emitter.FollowsFlight);
    }

    public override void Draw(Brush brush)
    {
        var now = emitter.Now;
        Atlas? atlas = null;
        Texture? texture = null;
        Span<Vertex> corners = stackalloc Vertex[4];
        foreach (ref readonly var particle in _all.AsSpan(0, _count))
        {
            // Subtracted as doubles first, since a float clock grows coarser the longer it runs.
            var age = (float)(now - particle.Born);
            if (age >= particle.Life) continue;
            var sprite = emitter.Sprites[particle.Sprite].For(brush.Screen);
            if (texture is null || sprite.Atlas != atlas) texture = brush.TextureOf(atlas = sprite.Atlas);

            var share = age / particle.Life;
            SetCorners(corners, sprite, particle, age, share);
            brush.Draw(corners, texture, [ColourOf(particle, share)]);
        }
    }

    private void SetCorners(Span<Vertex> corners, Sprite sprite, in Particle particle, float age, float share)
    {
        var flight = new ParticleFlight(age, emitter.Gravity, emitter.Drag, emitter.SwirlTime);
        var center = flight.PlaceOf(particle);
        var scale = particle.Scale * (emitter.ScaleOverLife?.At(share) ?? 1);
        var angle = particle.Angle + particle.Spin * (emitter.SpinOverLife?.At(share) ?? share);
        if (emitter.FollowsFlight)
        {
            // Drag and gravity are in this velocity but swirl is not, so a circling particle
            // points along its middle way.
            var velocity = flight.VelocityOf(particle);
            angle += MathF.Atan2(velocity.Y, velocity.X);
        }
        var right = Particle.Toward(angle) * scale;
        var up = new Vector2(-right.Y, right.X);
        // The cosine squeezes the height and mirrors it below 0: with Tumble 1 and Phase 0 the
        // sprite is edge-on after 0.25 seconds and flipped after 0.5.
        if (emitter.Tumble != 0) up *= MathF.Cos(particle.Phase + age * emitter.Tumble * MathF.Tau);

        // Measured from the pivot, a share of the size: width 100, pivot 0.5 and visible 10 to 90
        // give -40 to 40.
        var (min, max) = (sprite.Visible.Min - sprite.Pivot * sprite.Size, sprite.Visible.Max - sprite.Pivot * sprite.Size);
        var region = sprite.Region;
        corners[0] = Corner(min.X, max.Y, region.X, region.Y);
        corners[1] = Corner(max.X, max.Y, region.X + region.Width, region.Y);
        corners[2] = Corner(max.X, min.Y, region.X + region.Width, region.Y + region.Height);
        corners[3] = Corner(min.X, min.Y, region.X, region.Y + region.Height);

        Vertex Corner(float x, float y, float texelX, float texelY)
        {
            var place = center + right * x + up * y;
            return new Vertex(new Vector2(place.X, -place.Y), new Vector2(texelX, texelY));
        }
    }

    private Colour ColourOf(in Particle particle, float share)
    {
        var colour = particle.Colour;
        if (emitter.ColourOverLife is { } colours) colour *= colours.At(share);
        return emitter.AlphaOverLife is { } alpha ? colour.WithAlpha(colour.A * alpha.At(share)) : colour;
    }

    /// <summary>The dead make room; only when there are few of them it grows.</summary>
    private void MakeRoom()
    {
        var now = emitter.Now;
        var living = 0;
        for (var i = 0; i < _count; i++)
            if (now < _all[i].Born + _all[i].Life) _all[living++] = _all[i];
        _count = living;
        // Add needs a free place afterwards: of 16, 9 living double the array to 32, while 8 leave
        // half of it free.
        if (living > _all.Length / 2 || _all.Length == 0) Array.Resize(ref _all, Math.Max(16, _all.Length * 2));
    }
}
