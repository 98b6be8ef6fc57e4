using System.Collections;

namespace Zorpa;

/// <summary>Somebody or something in the town that a finger can touch. The name of its object is its row in the tables.</summary>
public abstract partial class MyTownActor : BaseSceneObject
{
    protected const string DefaultAnimationName = "Default";

    /// <summary>False: nobody in the town hears a finger.</summary>
    public static bool AllActorsEnabled
    {
        get => TownGates.Current.AreActorsEnabled;
        set => TownGates.Current.AreActorsEnabled = value;
    }

    [Authored] public float FocusCameraSize { get; private set; } = 10;
    [Authored] public float FocusTime { get; private set; } = 0.5f;

    /// <summary>What the camera looks at.</summary>
    [Authored] public SceneObject? FocusPoint { get; private set; }

    /// <summary>Where buttons for it stand.</summary>
    [Authored("buttonPivot")] public SceneObject? UIButtonPivot { get; private set; }

    public virtual string Id => Object.Name;

    public bool Actived => this.Exists() && Object.IsActive;

    /// <summary>It begins when its place in the town is ready.</summary>
    public override void Init()
    {
        base.Init();
        HomeTownManager.AddActor(Id, this);
        if (Object.Get<SortingGroup>() is { } picture) picture.Order = Ground.OrderAt(Transform.Position.Y);
        Active();
    }

    public virtual void PlayDefaultAnimation() => PlayAnimation(DefaultAnimationName);

    public virtual IEnumerator Appear()
    {
        Active();
        yield return null;
    }

    public virtual IEnumerator Disappear()
    {
        Deactive();
        yield return null;
    }

    /// <summary>Above the dark of a lesson that speaks of it, until <see cref="RevertLayer"/>.</summary>
    public virtual void PutUpToTutorialLayer() { }

    public virtual void RevertLayer() { }

    /// <summary>Whether it has something to show since the player was here last.</summary>
    public virtual bool CheckCinematic() => false;

    public virtual IEnumerator PlayCinematic()
    {
        yield return null;
    }

    protected override void OnCreated() { }

    /// <summary>Shows something once, and then goes on as usual, unless something else has begun meanwhile.</summary>
    protected IEnumerator Perform(string animation)
    {
        Active();
        yield return _animator!.PlayAndWait(animation);
        if (IsCurrentAnimationName(animation) && _animator.Progress >= 1) PlayDefaultAnimation();
    }
}
