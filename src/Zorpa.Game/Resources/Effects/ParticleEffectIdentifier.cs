namespace Zorpa;

/// <summary>An effect whose particles say themselves how long it lasts.</summary>
public sealed class ParticleEffectIdentifier : EffectIdentifier
{
    private Particles? _particleSystem;

    public override void Simulate()
    {
        base.Simulate();
        _particleSystem?.Play();
    }

    public override void SimulateNCollect(float collectTime) => base.SimulateNCollect(_particleSystem?.Duration ?? collectTime);

    protected override void OnCreated() => _particleSystem = Object.Get<Particles>();
}
