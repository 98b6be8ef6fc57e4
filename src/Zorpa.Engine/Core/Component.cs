using System.Collections;

namespace Zorpa.Engine;

/// <summary>
/// A part of a scene object. Its life: created, enabled, started, updated step by step, disabled, destroyed.
/// </summary>
public abstract class Component : EngineObject
{
    private bool _isEnabled = true;
    private bool _wasCreated;
    private bool _wasStarted;
    private bool _wasBuried;

    /// <summary>The object this part belongs to.</summary>
    public SceneObject Object { get; private set; } = null!;

    public Transform Transform => Object.Transform;
    public Host Host => Object.Host;

    /// <summary>The switch of this part alone; it runs while its object is active in the tree too.</summary>
    public bool IsEnabled
    {
        get => _isEnabled;
        set
        {
            _isEnabled = value;
            if (_wasCreated) RefreshRunning();
        }
    }

    /// <summary>True between <see cref="OnEnabled"/> and <see cref="OnDisabled"/>.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>Once, inside the call that makes the object, with all authored fields filled.</summary>
    protected virtual void OnCreated() { }

    /// <summary>Right after <see cref="OnCreated"/>, and at every later activation.</summary>
    protected virtual void OnEnabled() { }

    /// <summary>Once, after everything of the same load was created and before the first update.</summary>
    protected virtual void OnStarted() { }

    protected virtual void OnUpdate() { }

    /// <summary>After all updates, routines, tweens and animators of the step.</summary>
    protected virtual void OnLateUpdate() { }

    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }

    /// <summary>Starts a routine that ends with this component and when its object is deactivated.</summary>
    public Routine Run(IEnumerator steps) => Host.Routines.Start(this, steps);

    /// <summary>Stops the routine that was started with these very steps.</summary>
    public void StopRoutine(IEnumerator steps) => Host.Routines.Stop(this, steps);

    public void StopRoutines() => Host.Routines.StopAll(this);

    /// <summary>Its routines stand still until <see cref="WakeRoutines"/>, and so does the time that they wait for.</summary>
    public void RestRoutines() => Host.Routines.Rest(this);

    public void WakeRoutines() => Host.Routines.Wake(this);

    public void Destroy()
    {
        if (IsGone) return;
        IsGone = true;
        Host.Graveyard.Add(this);
    }

    public override string ToString() => $"{Object.Path} ({GetType().Name})";

    internal void AttachTo(SceneObject owner) => Object = owner;

    internal void MarkGone() => IsGone = true;

    internal void Create()
    {
        if (_wasCreated || IsGone) return;
        _wasCreated = true;
        Call(Moment.Created);
    }

    /// <summary>Brings <see cref="IsRunning"/> in line with the switches, and tells the component.</summary>
    internal void RefreshRunning()
    {
        var shouldRun = _isEnabled && _wasCreated && !IsGone && Object.IsActiveInTree;
        if (shouldRun == IsRunning) return;
        IsRunning = shouldRun;
        Host.Steps.Change(this, shouldRun);
        Call(shouldRun ? Moment.Enabled : Moment.Disabled);
    }

    internal bool NeedsStart => !_wasStarted;

    internal void Start()
    {
        if (_wasStarted || !IsRunning || IsGone) return;
        _wasStarted = true;
        Call(Moment.Started);
    }

    /// <summary>The end of the step in which it was destroyed.</summary>
    internal void Bury()
    {
        if (_wasBuried) return;
        _wasBuried = true;
        IsGone = true;
        RefreshRunning();
        Host.Routines.StopAll(this);
        Host.Routines.Wake(this);
        if (_wasCreated) Call(Moment.Destroyed);
    }

    /// <summary>An error in one component is logged and ends only what failed.</summary>
    internal void Call(Moment moment)
    {
        try
        {
            switch (moment)
            {
                case Moment.Created: OnCreated(); break;
                case Moment.Enabled: OnEnabled(); break;
                case Moment.Started: OnStarted(); break;
                case Moment.Update: OnUpdate(); break;
                case Moment.LateUpdate: OnLateUpdate(); break;
                case Moment.Disabled: OnDisabled(); break;
                case Moment.Destroyed: OnDestroyed(); break;
            }
        }
        catch (Exception error)
        {
            Host.Log.Error(this, error);
        }
    }

    internal enum Moment { Created, Enabled, Started, Update, LateUpdate, Disabled, Destroyed }
}
