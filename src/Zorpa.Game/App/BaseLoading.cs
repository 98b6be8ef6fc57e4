using System.Collections;

namespace Zorpa;

/// <summary>
/// A cover over whatever takes its time. Nothing below it can be touched, from the first moment on.
/// </summary>
public class BaseLoading : Component
{
    public const string LoadingSortingLayerName = SortingLayer.COVER;

    private const string Appear = "Appear";
    private const string Disappear = "Disappear";
    private const string Return = "Return";

    protected LoadingHash? _hashTable;

    /// <summary>What hides the screen. A change of scene waits for its clips "Appear", "Disappear" and "Return", where it has them.</summary>
    [Authored] private SceneObject? _loadingObject;

    private Canvas? _canvas;
    private bool _isWaitingEvent;

    /// <summary>False as soon as it was taken away, even if a last glimpse of it is still to be seen.</summary>
    public virtual bool IsShown => Object.IsActive;

    /// <summary>Nothing of the screen can be seen, so nobody needs to be told that something takes its time.</summary>
    public bool HidesScreen => IsShown && _loadingObject is { IsActive: true };

    public virtual void Init(LoadingHash? options)
    {
        _hashTable = options;
        Object.Area.Fill();
    }

    /// <summary>With its picture, which a message may have hidden the last time.</summary>
    public virtual void Cover()
    {
        Object.IsActive = true;
        if (_loadingObject.Exists()) _loadingObject.IsActive = true;
    }

    public virtual IEnumerator CoverEnumerator()
    {
        Cover();
        // It was leaving, and the next scene is on its way already.
        if (IsPlaying(Disappear)) Picture?.Play(Return);
        do yield return null;
        while (IsPlaying(Appear) || IsPlaying(Return));
    }

    /// <summary>For work to be done while a scene loads.</summary>
    public virtual IEnumerator DoStuffEnumerator()
    {
        yield return null;
    }

    public virtual void Uncover() => Object.IsActive = false;

    /// <summary>It still keeps fingers from the scene, but a message above it can be read and answered.</summary>
    public virtual void UncoverLoadingImageOnly()
    {
        Object.IsActive = true;
        if (_loadingObject.Exists()) _loadingObject.IsActive = false;
    }

    public virtual IEnumerator UncoverEnumerator()
    {
        yield return EndLoadingEnumerator();
        Uncover();
    }

    public void InitCamera()
    {
        if (_canvas.Exists()) (_canvas.IsFixed, _canvas.DrawingLayer) = (false, LoadingSortingLayerName);
    }

    protected virtual IEnumerator EndLoadingEnumerator()
    {
        Picture?.Play(Disappear);
        do yield return null;
        while (IsPlaying(Disappear));
    }

    protected IEnumerator WaitingEvent()
    {
        _isWaitingEvent = true;
        while (_isWaitingEvent) yield return null;
    }

    protected void EndWaiting() => _isWaitingEvent = false;

    protected override void OnCreated() => _canvas = Object.Get<Canvas>();

    private Animator? Picture => _loadingObject.Exists() ? _loadingObject.Get<Animator>() : null;

    private bool IsPlaying(string state) => Picture is { Progress: < 1 } picture && picture.State == state;
}
