using System.Numerics;

namespace Zorpa.Engine;

/// <summary>What bends the way of particles after so many seconds.</summary>
internal readonly struct ParticleFlight
{
    private const float LeastDrag = 0.01f;

    private readonly float _speed;
    private readonly float _travel;
    private readonly float _fallSpeed;
    private readonly float _fall;
    private readonly float _turn;

    /// <param name="drag">The share of its speed that a particle would lose in a second if it kept braking as at first.</param>
    /// <param name="swirlTime">Seconds for one circle.</param>
    public ParticleFlight(float age, float gravity, float drag, float swirlTime)
    {
        _turn = age / swirlTime * MathF.Tau;
        if (drag < LeastDrag)
        {
            (_speed, _travel, _fallSpeed, _fall) = (1, age, gravity * age, gravity * age * age / 2);
            return;
        }
        _speed = MathF.Exp(-drag * age);
        _travel = (1 - _speed) / drag;
        _fallSpeed = gravity * _travel;
        _fall = gravity * (age - _travel) / drag;
    }

    public Vector2 PlaceOf(in Particle particle)
    {
        var place = particle.Place + particle.Velocity * _travel;
        place.Y -= _fall * particle.Unit;
        if (particle.Swirl == 0) return place;
        return place + (Particle.Toward(particle.Phase + _turn) - Particle.Toward(particle.Phase)) * (particle.Swirl * particle.Unit);
    }

    public Vector2 VelocityOf(in Particle particle) =>
        particle.Velocity * _speed - new Vector2(0, _fallSpeed * particle.Unit);
}
