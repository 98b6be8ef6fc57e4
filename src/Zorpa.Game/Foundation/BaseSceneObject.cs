namespace Zorpa;

/// <summary>The base of most things that are seen: switched on and off, moved, removed and animated by name.</summary>
public abstract class BaseSceneObject : Component
{
    protected Animator? _animator;

    /// <summary>Told with the name of whatever removes itself.</summary>
    public static event Action<string>? Removed
    {
        add => Host.Current.Service<Removals>().Told += value;
        remove => Host.Current.Service<Removals>().Told -= value;
    }

    protected override void OnCreated() => Init();

    public virtual void Active()
    {
        Object.IsActive = true;
        Transform.Rotation = System.Numerics.Quaternion.Identity;
    }

    public virtual void Deactive()
    {
        if (this.Exists()) Object.IsActive = false;
    }

    /// <summary>It stays where it is seen.</summary>
    public virtual void Attach(SceneObject parent) => Object.SetParent(parent);

    /// <summary>Goes now or after some seconds. What is removed counts towards the stage's goals.</summary>
    public virtual void RemoveSelf(float seconds)
    {
        Host.Service<Removals>().Told?.Invoke(Object.Name);
        RemoveSelfWithoutMissionUpdate(seconds);
    }

    public virtual void RemoveSelfWithoutMissionUpdate(float seconds)
    {
        if (seconds == 0) Deactive();
        else Util.DelayedAction(Deactive, seconds);
    }

    public virtual void Init() => _animator = Object.Find<Animator>(withInactive: true);

    public virtual void PlayAnimation(string name) => PlayAnimation(name, 0);

    /// <summary>From a share of the state's length; a state that it doesn't have is silently nothing.</summary>
    public void PlayAnimation(string name, float normalizedTime) => _animator?.Play(name, normalizedTime);

    /// <summary>Now, and so many times again.</summary>
    public void PlayAnimationSafe(string name, float interval, int count)
    {
        PlayAnimation(name, 0);
        for (var i = 1; i <= count; i++) Util.DelayedAction(() => PlayAnimation(name, 0), i * interval);
    }

    public bool HasAnimation(string name) => _animator?.Has(name) ?? false;

    public void SetSpriteController(ClipSet controller)
    {
        if (_animator.Exists()) _animator.Clips = controller;
    }

    public bool IsCurrentAnimationName(string name) => _animator?.State == name;

    /// <summary>Seconds of one round of what plays.</summary>
    public float GetCurrentAnimationTime() => _animator is { IsEnabled: true, Object.IsActiveInTree: true } ? _animator.Length : 0;

    /// <summary>The share of the present round that has passed.</summary>
    public float GetCurrentAnimationNormalizedTime() => _animator.Exists() ? _animator.Progress - MathF.Floor(_animator.Progress) : 0;

    public float GetCurrentAnimationRemainTime() => GetCurrentAnimationTime() * (1 - GetCurrentAnimationNormalizedTime());

    private sealed class Removals
    {
        public Action<string>? Told { get; set; }
    }
}
