namespace Zorpa;

/// <summary>
/// Turns while the server thinks. Most answers come before anybody could wonder, so its picture takes a moment to appear;
/// and it goes softly, so that it doesn't flicker between two requests.
/// </summary>
public sealed class WaitingServerResponseLoading : BaseLoading
{
    private const float HiddenSeconds = 0.3f;
    private const float FadeSeconds = 0.2f;
    private const float Hidden = -HiddenSeconds / FadeSeconds;

    [Authored] private SceneObject _loadingImageObject = null!;

    /// <summary>Degrees a second.</summary>
    [Authored] private float _animationSpeed = 30;

    private Group _group = null!;

    /// <summary>From <see cref="Hidden"/> to 1, fully there; nothing is to be seen below 0.</summary>
    private float _strength = Hidden;

    public override bool IsShown => base.IsShown && _group.CatchesTouches;

    public override void Cover()
    {
        base.Cover();
        _group.CatchesTouches = true;
    }

    public override void Uncover()
    {
        _group.CatchesTouches = false;
        if (_strength <= 0) Hide();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _group = Object.Need<Group>();
        _group.Alpha = 0;
    }

    protected override void OnUpdate()
    {
        // Real time: a stage may stand still meanwhile.
        _loadingImageObject.Transform.LocalAngle -= Clock.StepSeconds * _animationSpeed;
        var change = Clock.StepSeconds / FadeSeconds;
        _strength = IsShown && !LoadingManager.IsScreenHidden ? Math.Min(_strength + change, 1) : Math.Max(_strength - change, Hidden);
        _group.Alpha = Math.Max(_strength, 0);
        if (!IsShown && _strength <= 0) Hide();
    }

    private void Hide()
    {
        _strength = Hidden;
        base.Uncover();
    }
}
