namespace Zorpa.Engine;

/// <summary>
/// Emits sprites that fly for a while: sparkles, drops, smoke. An effect may consist of several emitters, so what is
/// asked of one holds for all on its object and below.
/// </summary>
public sealed partial class Particles : Drawable
{
    private readonly List<Particles> _effect = [];
    private ParticleSwarm _swarm;
    private bool _isEmitting;

    public Particles() => _swarm = new ParticleSwarm(this);

    /// <summary>True until the last one has ended, whether somebody looks or not.</summary>
    public bool IsAlive => Effect.Exists(static emitter => emitter._isEmitting || !emitter._swarm.IsOver);

    internal override bool StaysInWorld => IsFree;
    internal override Bounds Extent => View.Everywhere;

    internal double Now => Host.Clock.Now(IsRealTime);

    private List<Particles> Effect
    {
        get
        {
            _effect.Clear();
            Object.FindAll(_effect);
            return _effect;
        }
    }

    /// <summary>Begins anew. What is in the air flies on.</summary>
    public void Play()
    {
        foreach (var emitter in Effect) emitter.Begin();
    }

    /// <summary>No more come; what is in the air flies on.</summary>
    public void Stop()
    {
        foreach (var emitter in Effect) emitter._isEmitting = false;
    }

    /// <summary>Ends at once and takes everything out of the air.</summary>
    public void Clear()
    {
        foreach (var emitter in Effect) emitter.End();
    }

    /// <summary>Ends here, while what is in the air flies on where it is, whatever becomes of the object.</summary>
    public void LeaveBehind()
    {
        foreach (var emitter in Effect) emitter.Leave();
    }

    /// <summary>Shows what another one has in the air, and adds nothing to it.</summary>
    internal void TakeOver(Particles other)
    {
        PlaysByItself = Lingers = false;
        (_swarm, other._swarm) = (other._swarm, new ParticleSwarm(other));
    }

    internal override void Draw(Brush brush) => _swarm.Draw(brush);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (PlaysByItself) Begin();
    }

    protected override void OnLateUpdate()
    {
        if (_isEmitting) Emit();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (Lingers) Leave();
        else End();
    }

    private void Leave()
    {
        if (!_swarm.IsOver)
        {
            if (!IsFree) _swarm.Release(View.InWorld(Object));
            Leftover.Leave(this, _swarm);
            _swarm = new ParticleSwarm(this);
        }
        End();
    }

    private void End()
    {
        _isEmitting = false;
        _swarm.Clear();
    }
}
