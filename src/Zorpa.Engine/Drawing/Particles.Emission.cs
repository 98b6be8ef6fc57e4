using System.Numerics;

namespace Zorpa.Engine;

// How particles come into the air, and what they are given on their way.
public sealed partial class Particles
{
    /// <summary>So that what comes in the very first moment is part of the first stretch.</summary>
    private const double BeforeStart = -1e-9;

    /// <summary>Each a golden share of the circle further than the one before, so that neighbours in time never clump.</summary>
    private const double GoldenShare = 0.618034;

    private double _start;
    private double _firstTurn;
    private double _emittedUntil;
    private Vector2? _lastPlace;

    /// <summary>The first come in the late update: until then its object may still be put in place.</summary>
    private void Begin()
    {
        if (!IsEnabled) return;
        _isEmitting = true;
        _start = Now + Delay;
        _emittedUntil = IsPrewarmed ? -Math.Max(Life.From, Life.To) : BeforeStart;
        _firstTurn = Host.Painter.Dice.NextDouble();
        _lastPlace = null;
    }

    /// <summary>Emits what was due since the last step, each at its moment and where the object was then.</summary>
    private void Emit()
    {
        var round = Math.Max(Duration, Clock.StepSeconds);
        var end = IsLooping ? double.PositiveInfinity : Math.Max(Duration - Delay, Clock.StepSeconds);
        var space = IsFree ? View.InWorld(Object) : Matrix3x2.Identity;
        var stretch = new Stretch
        {
            From = _emittedUntil,
            Until = Math.Min(Now - _start, end + BeforeStart),
            Space = space,
            Way = space.Translation - (_lastPlace ?? space.Translation),
        };
        if (stretch.Until > stretch.From)
        {
            if (Burst.To > 0) EmitEvery(round, Burst, stretch);
            if (Rate > 0) EmitEvery(1 / Rate, 1, stretch, isFlow: true);
            _emittedUntil = stretch.Until;
        }
        _lastPlace = space.Translation;
        if (Now - _start >= end - Clock.HalfStep) _isEmitting = false;
    }

    /// <param name="isFlow">They follow each other, so at a low quality some of them are left out, and not some of each burst.</param>
    private void EmitEvery(double seconds, NumberRange count, in Stretch stretch, bool isFlow = false)
    {
        var dice = Host.Painter.Dice;
        for (var i = Math.Floor(stretch.From / seconds) + 1; i * seconds <= stretch.Until; i++)
        {
            var moment = i * seconds;
            var all = count.PickWhole(dice);
            for (var one = 0; one < all; one++)
            {
                // Those that come together share the directions, so that no side stays empty.
                var around = all > 1 ? (one + dice.NextDouble()) / all : _firstTurn + i * GoldenShare;
                var particle = Make((float)(around - Math.Floor(around)), dice);
                particle.Born = _start + moment;
                if (IsFree) particle = particle.In(stretch.SpaceAt(moment), FollowsFlight);
                _swarm.Add(particle, IsDrawn(isFlow ? i : one));
            }
        }
    }

    /// <summary>The first one always is: it may be a flash all by itself.</summary>
    private bool IsDrawn(double number)
    {
        var share = Host.Painter.Quality.Particles;
        return Math.Floor(number * share) != Math.Floor((number - 1) * share);
    }

    /// <param name="around">Its share of the way around the form, or of the spread.</param>
    private Particle Make(float around, Random dice)
    {
        var isRound = Form is EmissionForm.Circle or EmissionForm.Ring;
        var outward = isRound ? around * MathF.Tau : 0;
        var aside = (isRound ? dice.NextSingle() : around) - 0.5f;
        var direction = outward + float.DegreesToRadians(Direction + aside * Spread);
        return new Particle
        {
            Life = Life.Pick(dice),
            Place = PickPlace(outward, dice) * FormSize / 2,
            Velocity = Particle.Toward(direction) * Speed.Pick(dice),
            Scale = Scale.Pick(dice),
            Angle = float.DegreesToRadians(Angle.Pick(dice)),
            Spin = float.DegreesToRadians(Spin.Pick(dice)),
            Swirl = Swirl.Pick(dice),
            Phase = dice.NextSingle() * MathF.Tau,
            Unit = 1,
            Sprite = dice.Next(Sprites.Length),
            Colour = Colours[dice.Next(Colours.Length)],
        };
    }

    /// <summary>In a form that reaches from -1 to 1.</summary>
    private Vector2 PickPlace(float outward, Random dice) => Form switch
    {
        EmissionForm.Circle => Particle.Toward(outward) * MathF.Sqrt(dice.NextSingle()),
        EmissionForm.Ring => Particle.Toward(outward),
        EmissionForm.Box => new Vector2(dice.NextSingle(), dice.NextSingle()) * 2 - Vector2.One,
        EmissionForm.Line => new Vector2(dice.NextSingle() * 2 - 1),
        _ => Vector2.Zero,
    };

    /// <summary>The time between two steps, in seconds since the start, and how the object moved in it.</summary>
    private readonly struct Stretch
    {
        public required double From { get; init; }
        public required double Until { get; init; }
        public required Matrix3x2 Space { get; init; }
        public required Vector2 Way { get; init; }

        public Matrix3x2 SpaceAt(double moment)
        {
            var space = Space;
            space.Translation -= Way * (float)((Until - moment) / (Until - From));
            return space;
        }
    }
}
