namespace Zorpa;

/// <summary>Stands in for an effect that content doesn't have: there is nothing to see, and it is over at once.</summary>
internal sealed class MissingEffect : EffectIdentifier
{
    public override void Simulate() => EffectFactory.Instance.Collect(this);
}
